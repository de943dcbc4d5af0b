import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const drawDetail = createReducer(initialState, {})
