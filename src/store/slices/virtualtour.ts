import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const virtualtour = createReducer(initialState, {})

export const persisted = { key: 'virtualtour' } as const
