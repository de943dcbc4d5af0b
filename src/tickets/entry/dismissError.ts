import { clearTicketErrors } from '../../actions/tickets/entry'
import type { Thunk } from '../../store/types'
import { isRefusal } from './isRefusal'
import { leaveForm } from './useTicketForm'

/** Only a refused ticket makes room for another one. */
export const dismissError = (): Thunk => (dispatch, getState) => {
  const { errorMessage } = getState().ticket
  dispatch(clearTicketErrors())
  if (errorMessage && isRefusal(errorMessage)) dispatch(leaveForm())
}
