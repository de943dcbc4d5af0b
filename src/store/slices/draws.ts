import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const draws = createReducer(initialState, {})
