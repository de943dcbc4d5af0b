import { fetchUserPoints } from '../../actions/points'
import { clearPrizes, enterTicket } from '../../actions/tickets/entry'
import { TicketActionTypes } from '../../core/models/tickets/TicketActionTypes'
import { failure } from '../../store/load'
import type { TicketEntryError } from '../../store/slices/ticket'
import type { Thunk } from '../../store/types'
import { numbersToSend } from './numbersToSend'
import { trackTicketEvent } from './trackTicketEvent'

/** No answer came: the ticket may have been entered or not, and can be tried again. */
const answerLost: TicketEntryError = {
  errorKey: 'error.gameTicketEntry.error.badRequest',
}

/** Enters the typed ticket, unless one is under way. Answers whether it was accepted. */
export const submitTicket =
  (tabKey: string): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (getState().ticket.loading) return false
    // Those of a ticket that earned nothing would hide why this one is refused.
    dispatch(clearPrizes())
    const before = getState().ticket

    const { ticketNumber, validationCode } = numbersToSend(tabKey, before)
    await dispatch(enterTicket(ticketNumber, validationCode))

    const { ticket, appEvent } = getState()
    // Every accepted ticket brings a new list, be it an empty one.
    const isAccepted = ticket.prizes !== before.prizes
    const isRefused = typeof ticket.errorMessage === 'object' && ticket.errorMessage !== null
    // An outage has a dialog of its own.
    if (!isAccepted && !isRefused && !appEvent.showModal) {
      dispatch(failure(TicketActionTypes.ENTER_TICKET, { payload: answerLost }))
    }

    trackTicketEvent('EnterATicket')
    // The new balance takes a moment to be there.
    setTimeout(() => void dispatch(fetchUserPoints()), 1000)
    return isAccepted
  }
