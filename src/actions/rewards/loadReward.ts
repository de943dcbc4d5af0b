import { isLoggedIn } from '../../store/slices/authentication'
import type { Thunk } from '../../store/types'
import { fetchUserPoints } from '../points'
import { fetchReward, fetchRewardEntries } from './rewards'

/** Loads what a reward's page shows. Answers whether there is such a reward. */
export const loadReward =
  (rewardId: string): Thunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const loading = dispatch(fetchReward(rewardId))
    if (isLoggedIn(getState())) {
      void dispatch(fetchUserPoints())
      void dispatch(fetchRewardEntries(rewardId))
    }
    return loading
  }
