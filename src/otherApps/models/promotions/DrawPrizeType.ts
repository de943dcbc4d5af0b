export const DrawPrizeType = {
  CASH: 'CASH',
  EXPERIENCE: 'EXPERIENCE',
  MERCHANDISE: 'MERCHANDISE',
  OTHER: 'OTHER',
} as const

export type DrawPrizeType = (typeof DrawPrizeType)[keyof typeof DrawPrizeType]
