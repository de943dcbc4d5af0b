export const TicketStatus = {
  PENDING: 'PENDING',
  CANCELLED: 'CANCELLED',
  VERIFIED: 'VERIFIED',
  REWARDED: 'REWARDED',
  INVALID_REWARDED: 'INVALID_REWARDED',
  INVALID: 'INVALID',
} as const
export type TicketStatus = (typeof TicketStatus)[keyof typeof TicketStatus]
