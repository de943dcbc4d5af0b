import type { Promotion } from '../../core/models/promotions/Promotion'
import { constants } from '../../foundation/config/constants'
import { toCurrencyFormatWithDecimal } from '../../foundation/formats/numbers'
import { withApostrophes } from '../../ui/texts/withApostrophes'
import { PromotionDetailScreenUtil as status } from '../details/PromotionDetailScreenUtil'
import type { PromotionCardData } from './ListDrawCard'

/** What the card of a promotion shows. */
export function describePromotion(
  promotion: Promotion,
  bannerBoldText?: boolean,
): PromotionCardData {
  const hasEnded = status.getPromotionEnded(promotion)
  return {
    image: promotion.posImage,
    title: withApostrophes(promotion.name),
    previewText: withApostrophes(promotion.description),
    bannerText: constants.PROMOTION_SHOW_COMING_SOON && status.getComingSoon(promotion, hasEnded),
    bannerPromotionEnded: constants.SHOW_PROMOTION_ENDED && hasEnded,
    bannerPromotionEndingSoon:
      constants.SHOW_PROMOTION_ENDING_SOON && status.getEndingSoon(promotion, hasEnded),
    maxJackpotReached: promotion.isJackpotReached(),
    progressivePromotionPrize: readJackpot(promotion),
    bannerBoldText,
  }
}

/** The jackpot of a promotion whose prize grows. */
function readJackpot(promotion: Promotion) {
  const value = promotion.progressivePrize?.value
  return value && status.checkProgressiveContent(true, promotion)
    ? toCurrencyFormatWithDecimal(value)
    : ''
}
