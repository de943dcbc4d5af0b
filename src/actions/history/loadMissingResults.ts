import type { Thunk } from '../../store/types'
import { fetchDrawPrizesWithContent, fetchDrawPrizesWithWinners } from '../promotions/drawings'

/** Loads what isn't there yet of the selected drawing's winners and prizes, one after the other. */
export const loadMissingResults = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { draw, drawPrizeWinnersRetrieved, drawPrizeContentRetrieved } = getState().drawDetail
  if (!draw) return
  if (!drawPrizeWinnersRetrieved) await dispatch(fetchDrawPrizesWithWinners(draw))
  if (!drawPrizeContentRetrieved) await dispatch(fetchDrawPrizesWithContent(draw))
}
