import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const preferences = createReducer(initialState, {})
