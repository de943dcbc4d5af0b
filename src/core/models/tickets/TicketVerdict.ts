import type { ValidationStatus } from './ValidationStatus'

/** What the lottery says about a ticket that was checked. */
export type TicketVerdict = {
  status?: ValidationStatus
  title?: string
  body?: string[]
  /** Whether the ticket must not be offered for a second chance. */
  hideTicketEntry?: boolean
}
