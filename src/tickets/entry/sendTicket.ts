import { clearPrizes } from '../../actions/tickets/entry'
import { TicketActionTypes } from '../../core/models/tickets/TicketActionTypes'
import { reachability } from '../../platform/reachability'
import { isStillWanted } from '../../store/isStillWanted'
import { failure } from '../../store/load'
import type { TicketEntryError } from '../../store/slices/ticket'
import type { Thunk } from '../../store/types'
import { isRefusal } from './isRefusal'

export type EntryOutcome =
  | 'accepted'
  /** Accepted, too. */
  | 'earnedNothing'
  | 'refused'
  /** The ticket may have been entered or not: it can be tried again. */
  | 'unanswered'

const answerLost: TicketEntryError = {
  errorKey: 'error.gameTicketEntry.error.badRequest',
}
const noConnection: TicketEntryError = { errorKey: 'ticket.error.offline' }

/** Enters a ticket, unless one is under way. The store says why it wasn't accepted. */
export const sendTicket =
  (enter: Thunk<Promise<boolean>>): Thunk<Promise<EntryOutcome>> =>
  async (dispatch, getState) => {
    if (getState().ticket.loading) return 'unanswered'
    // Those of a ticket that earned nothing would hide why this one is refused.
    dispatch(clearPrizes())

    const isWanted = isStillWanted(TicketActionTypes.ENTER_TICKET, getState)
    if (await dispatch(enter)) {
      return getState().ticket.prizes.length > 0 ? 'accepted' : 'earnedNothing'
    }

    const { ticket, appEvent } = getState()
    const { errorMessage } = ticket
    if (typeof errorMessage === 'object' && errorMessage !== null) {
      return isRefusal(errorMessage) ? 'refused' : 'unanswered'
    }
    // An outage has a dialog of its own.
    if (!appEvent.showModal) {
      const isConnected = await reachability.query().catch(() => undefined)
      const payload = isConnected === false ? noConnection : answerLost
      if (isWanted()) dispatch(failure(TicketActionTypes.ENTER_TICKET, { payload }))
    }
    return 'unanswered'
  }
