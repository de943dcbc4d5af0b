export const ValidationWinStatus = {
  WINNER: 'WINNER',
  NOT_A_WINNER: 'NOT_A_WINNER',
  ENTRY: 'ENTRY',
} as const
export type ValidationWinStatus = (typeof ValidationWinStatus)[keyof typeof ValidationWinStatus]
