import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const ticket = createReducer(initialState, {})
