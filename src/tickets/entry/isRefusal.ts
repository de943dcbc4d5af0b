import type { TicketEntryError } from '../../store/slices/ticket'

/** Whether the ticket itself was refused: one that the back end couldn't look at may be tried again. */
export const isRefusal = ({ status }: TicketEntryError) =>
  status !== undefined && status < 500 && status !== 401 && status !== 429
