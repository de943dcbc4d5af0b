import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const homePage = createReducer(initialState, {})
