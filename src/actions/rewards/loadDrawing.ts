import type { Draw } from '../../core/models/promotions/Draw'
import { isLoggedIn } from '../../store/slices/authentication'
import type { Thunk } from '../../store/types'
import { fetchUserPoints } from '../points'
import {
  fetchDrawPrizes,
  fetchDrawWithAdditionalInformation,
  fetchLatestDrawHistory,
} from '../promotions/drawings'
import { fetchReward, fetchRewardEntries, fetchRewards, fetchUserRewards } from './rewards'

/** Loads the data for the page of a sweepstakes drawing, with the reward that it belongs to. */
export const loadDrawing =
  (draw: Pick<Draw, 'id' | 'externalId'>): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { externalId } = draw
    if (externalId) void dispatch(fetchReward(externalId))
    if (isLoggedIn(getState())) {
      if (externalId) void dispatch(fetchRewardEntries(externalId))
      void dispatch(fetchUserPoints())
      void dispatch(fetchUserRewards())
    } else {
      void dispatch(fetchRewards())
    }

    const results = await Promise.all([
      dispatch(fetchDrawWithAdditionalInformation(draw.id)),
      dispatch(fetchLatestDrawHistory(draw)),
      dispatch(fetchDrawPrizes(draw)),
    ])
    return results.every(Boolean)
  }
