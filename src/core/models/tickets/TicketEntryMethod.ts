export const TicketEntryMethod = {
  SCAN: 'SCAN',
  MANUAL: 'MANUAL',
  ONLINE: 'ONLINE',
} as const
export type TicketEntryMethod = (typeof TicketEntryMethod)[keyof typeof TicketEntryMethod]
