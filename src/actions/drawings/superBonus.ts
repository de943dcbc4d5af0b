import { SuperBonusService } from '../../core/services/SuperBonusService'
import { ELIGIBLE_SUPER_BONUS } from '../../store/slices/promotionSuperBonus'
import type { Thunk } from '../../store/types'

export const fetchPromotionSuperBonusData =
  (drawIds: readonly (number | string)[]): Thunk =>
  (dispatch) => {
    const payload = SuperBonusService.fetchPromotionData(drawIds)
    // A failure leaves the slice empty, which is all that a screen needs to know.
    dispatch({ type: ELIGIBLE_SUPER_BONUS, payload }).catch(() => {})
  }
