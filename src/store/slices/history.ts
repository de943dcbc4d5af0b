import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const history = createReducer(initialState, {})
