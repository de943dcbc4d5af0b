/** What became of a prize of a second-chance entry. */
export const PrizeStatus = {
  REWARDED: 'REWARDED',
  PENDING: 'PENDING',
  OPT_OUT: 'OPT_OUT',
} as const

export type PrizeStatus = (typeof PrizeStatus)[keyof typeof PrizeStatus]
