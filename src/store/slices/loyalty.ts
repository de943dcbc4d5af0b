import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const loyalty = createReducer(initialState, {})
