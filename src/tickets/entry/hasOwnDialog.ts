import type { TicketSubmissionPrizeDTOList } from '../../core/models/tickets/TicketSubmissionPrizeDTOList'
import { constants } from '../../foundation/config/constants'
import { chooseDialog } from '../result/chooseDialog'
import { pendingPointsOf } from './pendingPrizes'

/** Whether the result, or the dialog for points to come, tells what an accepted ticket has earned. */
export const hasOwnDialog = (prizes: TicketSubmissionPrizeDTOList) =>
  chooseDialog({ prizes, showsProgress: true }, 'enteredTicket') !== undefined ||
  (pendingPointsOf(prizes) > 0 && !constants.HIDE_PENDING_MODAL)
