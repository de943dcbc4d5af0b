import type { Promotion } from '../../core/models/promotions/Promotion'
import { PromotionType } from '../../core/models/promotions/PromotionType'
import { PromotionDetailScreenUtil } from '../details/PromotionDetailScreenUtil'

/** Whether a promotion has a jackpot that grows. It has its place already while its prize is awaited. */
export const showsJackpot = (promotion: Promotion) =>
  promotion.promotionType === PromotionType.PROGRESSIVE &&
  (promotion.progressivePrize === undefined ||
    PromotionDetailScreenUtil.checkProgressiveContent(true, promotion))
