import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const interactiveGames = createReducer(initialState, {})
