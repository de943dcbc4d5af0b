export const JackpotPrizeTierPrizeType = {
  PARAMUTUEL: 'PARAMUTUEL',
  FIXED: 'FIXED',
} as const
export type JackpotPrizeTierPrizeType =
  (typeof JackpotPrizeTierPrizeType)[keyof typeof JackpotPrizeTierPrizeType]
