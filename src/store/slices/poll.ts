import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const poll = createReducer(initialState, {})
