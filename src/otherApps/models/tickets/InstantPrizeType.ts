export const InstantPrizeType = {
  CASH: 'CASH',
  ANNUITY: 'ANNUITY',
  FREE_INSTANT_TICKET: 'FREE_INSTANT_TICKET',
  ENTRY_TICKET: 'ENTRY_TICKET',
  MERCHANDISE: 'MERCHANDISE',
  FREE_ONLINE_TICKET: 'FREE_ONLINE_TICKET',
} as const
export type InstantPrizeType = (typeof InstantPrizeType)[keyof typeof InstantPrizeType]
