import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const loyaltyActivities = createReducer(initialState, {})
