import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const historyPagination = createReducer(initialState, {})
