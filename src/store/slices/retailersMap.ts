import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const retailersMap = createReducer(initialState, {})
