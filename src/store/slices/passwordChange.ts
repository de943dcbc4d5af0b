import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const passwordChange = createReducer(initialState, {})
