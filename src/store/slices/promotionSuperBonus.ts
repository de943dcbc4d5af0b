import { SuperBonusService, type SuperBonusProgress } from '../../core/services/SuperBonusService'
import { REQUEST, SUCCESS } from '../actionTypes'
import { createReducer } from '../createReducer'
import type { Thunk } from '../types'

export const ELIGIBLE_SUPER_BONUS = 'promotions/ELIGIBLE_SUPER_BONUS'

/** Empty while it loads, and after a failure. */
export type PromotionSuperBonusState = { superBonusPromotionData: SuperBonusProgress }

export const initialState = (): PromotionSuperBonusState => ({ superBonusPromotionData: {} })

export const promotionSuperBonus = createReducer(initialState, {
  [REQUEST(ELIGIBLE_SUPER_BONUS)]: initialState,
  [SUCCESS(ELIGIBLE_SUPER_BONUS)]: (_, superBonusPromotionData: SuperBonusProgress) => ({
    superBonusPromotionData,
  }),
})

export const fetchPromotionSuperBonusData =
  (drawIds: readonly (number | string)[]): Thunk =>
  (dispatch) => {
    const payload = SuperBonusService.fetchPromotionData(drawIds)
    // A failure leaves the slice empty, which is all that a screen needs to know.
    dispatch({ type: ELIGIBLE_SUPER_BONUS, payload }).catch(() => {})
  }
