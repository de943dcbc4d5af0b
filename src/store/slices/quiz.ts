import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const quiz = createReducer(initialState, {})
