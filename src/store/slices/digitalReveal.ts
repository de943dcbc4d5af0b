import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const digitalReveal = createReducer(initialState, {})
