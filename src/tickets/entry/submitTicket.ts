import { fetchUserPoints } from '../../actions/points'
import { enterTicket } from '../../actions/tickets/entry'
import type { Thunk } from '../../store/types'
import { numbersToSend } from './numbersToSend'
import { sendTicket, type EntryOutcome } from './sendTicket'
import { trackTicketEvent } from './trackTicketEvent'

/**
 * Enters the typed ticket, unless one is under way. Without the key of its tab the numbers go out as
 * they were typed.
 */
export const submitTicket =
  (tabKey?: string): Thunk<Promise<EntryOutcome>> =>
  async (dispatch, getState) => {
    const { ticket } = getState()
    if (ticket.loading) return 'unanswered'

    const { ticketNumber, validationCode } = tabKey ? numbersToSend(tabKey, ticket) : ticket
    const outcome = await dispatch(sendTicket(enterTicket(ticketNumber, validationCode)))

    trackTicketEvent('EnterATicket')
    // The new balance takes a moment to be there.
    setTimeout(() => void dispatch(fetchUserPoints()), 1000)
    return outcome
  }
