import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const entitiesNotifications = createReducer(initialState, {})
