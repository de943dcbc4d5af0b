import type { TicketTabField } from '../../foundation/config/getTicketTab'
import type { TypedTicket } from './ticketFields'

/** The first field shows the ticket's number, any other one its code. */
export const valueAt = (position: number, { ticketNumber, validationCode }: TypedTicket) =>
  position === 0 ? ticketNumber : validationCode

/** Whether all that a ticket needs is typed. */
export const isValidTicket = (fields: readonly TicketTabField[], typed: TypedTicket) =>
  fields.every(({ min }, position) => {
    const value = valueAt(position, typed)
    return value !== '' && value.length === min
  })
