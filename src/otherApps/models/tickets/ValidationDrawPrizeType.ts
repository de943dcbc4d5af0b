export const ValidationDrawPrizeType = {
  PARAMUTUEL: 'PARAMUTUEL',
  FIXED: 'FIXED',
  FIXED_AND_PARAMUTUEL: 'FIXED_AND_PARAMUTUEL',
  FREE_TICKET: 'FREE_TICKET',
  MERCHANDISE: 'MERCHANDISE',
  ENTRY_TICKET: 'ENTRY_TICKET',
  FREE_ONLINE_TICKET: 'FREE_ONLINE_TICKET',
  ANNUITY: 'ANNUITY',
} as const
export type ValidationDrawPrizeType =
  (typeof ValidationDrawPrizeType)[keyof typeof ValidationDrawPrizeType]
