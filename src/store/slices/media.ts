import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const media = createReducer(initialState, {})
