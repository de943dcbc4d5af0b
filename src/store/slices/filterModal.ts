import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const filterModal = createReducer(initialState, {})
