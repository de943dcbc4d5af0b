import { SuperBonusService } from '../../core/services/SuperBonusService'
import { load } from '../../store/load'
import { ELIGIBLE_SUPER_BONUS } from '../../store/slices/promotionSuperBonus'

export const fetchPromotionSuperBonusData = (drawIds: readonly (number | string)[]) =>
  load(ELIGIBLE_SUPER_BONUS, () => SuperBonusService.fetchPromotionData(drawIds))
