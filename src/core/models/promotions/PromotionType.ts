export const PromotionType = {
  SWEEPSTAKES: 'SWEEPSTAKES',
  SECOND_CHANCE: 'SECOND_CHANCE',
  PROGRESSIVE: 'PROGRESSIVE',
  OTHER: 'OTHER',
  GIVEAWAY: 'GIVEAWAY',
} as const

export type PromotionType = (typeof PromotionType)[keyof typeof PromotionType]
