import { fetchGameIdsByGameType } from '../../actions/tickets/entry'
import { constants } from '../../foundation/config/constants'
import { inTime } from '../../platform/inTime'
import type { Thunk } from '../../store/types'

/** The back end's game type of fast-play games. */
const fastPlay = 5

export const fetchFastPlayGames = () => fetchGameIdsByGameType(fastPlay)

/**
 * Answers whether it is known how to send the code of a ticket: some clients print that of fast-play
 * tickets in another order.
 */
export const knowFastPlayGames = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  const isKnown = getState().ticket.fastPlayGamesIds.length > 0
  if (!constants.SWITCH_FAST_PLAY_VALIDATION_CODE || isKnown) return true
  return inTime(dispatch(fetchFastPlayGames())).catch(() => false)
}
