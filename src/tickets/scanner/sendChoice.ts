import { optOut } from '../../actions/tickets/optOut'
import type { PrizeOptOut } from '../../core/models/promotions/DrawOptOut'
import type { Thunk } from '../../store/types'
import { reportCheck } from './reportCheck'

/** For those who listen, a choice that isn't taken is a failure of the ticket. */
export const sendChoice =
  (choice: PrizeOptOut): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    const isTaken = await dispatch(optOut(choice))
    if (!isTaken) reportCheck(false)
    return isTaken
  }
