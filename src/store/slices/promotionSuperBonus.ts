import { createReducer } from '../createReducer'

export const initialState = () => ({})

export const promotionSuperBonus = createReducer(initialState, {})
