import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const userRegistration = createReducer(initialState, {})
