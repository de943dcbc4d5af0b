import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const authentication = createReducer(initialState, {})

export const persisted = {
  key: 'authentication',
  leaveOut: ['authenticating', 'loading', 'errorMessage'],
} as const
