export const PrizeType = {
  COUPON: 'COUPON',
  LOYALTY_POINTS: 'LOYALTY_POINTS',
  ENTRY: 'ENTRY',
  TOKENS: 'TOKENS',
  BONUS_CAMPAIGN: 'BONUS_CAMPAIGN',
} as const
export type PrizeType = (typeof PrizeType)[keyof typeof PrizeType]
