import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const survey = createReducer(initialState, {})
