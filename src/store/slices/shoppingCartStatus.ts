import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const shoppingCartStatus = createReducer(initialState, {})

export const persisted = { key: 'shoppingCartStatus' } as const
