import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const eInstant = createReducer(initialState, {})
