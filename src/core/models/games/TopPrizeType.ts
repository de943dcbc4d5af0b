export const TopPrizeType = {
  PROGRESSIVE: 'PROGRESSIVE',
  STATIC: 'STATIC',
} as const
export type TopPrizeType = (typeof TopPrizeType)[keyof typeof TopPrizeType]
