import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const veskPageSession = createReducer(initialState, {})

export const persisted = { key: 'veskPageSession' } as const
