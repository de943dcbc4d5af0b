import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const appReview = createReducer(initialState, {})

export const persisted = { key: 'appReviewStatus' } as const
