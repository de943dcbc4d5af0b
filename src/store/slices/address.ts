import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const address = createReducer(initialState, {})
