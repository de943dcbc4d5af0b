import { PromotionType } from './PromotionType'

/** Links write the type as they like. */
export const isGiveaway = (promotionType?: string) =>
  promotionType?.toUpperCase() === PromotionType.GIVEAWAY
