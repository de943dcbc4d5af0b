import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const keno = createReducer(initialState, {})
