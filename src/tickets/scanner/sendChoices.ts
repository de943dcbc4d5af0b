import { optOut } from '../../actions/tickets/optOut'
import type { PrizeOptOut } from '../../core/models/promotions/DrawOptOut'
import type { Thunk } from '../../store/types'
import { reportCheck } from './reportCheck'

/** For those who listen, a choice that isn't taken is a failure of the ticket. */
export const sendChoices =
  (choices: PrizeOptOut | PrizeOptOut[]): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    const isTaken = await dispatch(optOut(choices))
    if (!isTaken) reportCheck(false)
    return isTaken
  }
