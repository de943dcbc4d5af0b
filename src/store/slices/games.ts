import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const games = createReducer(initialState, {})
