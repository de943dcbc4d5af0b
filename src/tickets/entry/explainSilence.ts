import { reachability } from '../../platform/device/reachability'
import { showTicketError } from '../../store/slices/ticket'
import type { Thunk } from '../../store/types'

/** Says why there is no answer about a ticket, for as long as somebody waits for it. */
export const explainSilence =
  (isWanted = () => true): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // An outage has a dialog of its own.
    if (getState().appEvent.showModal) return
    const isConnected = await reachability.query().catch(() => undefined)
    const errorKey =
      isConnected === false ? 'ticket.error.offline' : 'error.gameTicketEntry.error.badRequest'
    if (isWanted()) dispatch(showTicketError({ errorKey }))
  }
