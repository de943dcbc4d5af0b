import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const profile = createReducer(initialState, {})

export const persisted = {
  key: 'profile',
  leaveOut: [
    'error',
    'loading',
    'validating',
    'validationSucceeded',
    'updateSucceeded',
    'updateFailed',
  ],
} as const
