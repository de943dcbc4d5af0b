import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const feature = createReducer(initialState, {})
