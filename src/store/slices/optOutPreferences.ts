import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const optOutPreferences = createReducer(initialState, {})
