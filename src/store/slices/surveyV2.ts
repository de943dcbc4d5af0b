import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const surveyV2 = createReducer(initialState, {})
