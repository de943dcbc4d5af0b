import { isLoggedIn } from '../../store/slices/authentication'
import type { Thunk } from '../../store/types'
import { fetchUserPoints } from '../points'
import { fetchReward, fetchRewardEntries, refetchReward } from './rewards'

/** Loads what a reward's page shows. Answers whether there is such a reward. */
export const loadReward =
  (rewardId: string): Thunk<Promise<boolean>> =>
  (dispatch) => {
    const loading = dispatch(fetchReward(rewardId))
    dispatch(loadOwn(rewardId))
    return loading
  }

/** Brings up to date what a page shows already. What can't be loaded stays as it is. */
export const refreshReward =
  (rewardId: string): Thunk =>
  (dispatch) => {
    void dispatch(refetchReward(rewardId))
    dispatch(loadOwn(rewardId))
  }

/** What the player has for the reward, and of it. */
const loadOwn =
  (rewardId: string): Thunk =>
  (dispatch, getState) => {
    if (!isLoggedIn(getState())) return
    void dispatch(fetchUserPoints())
    void dispatch(fetchRewardEntries(rewardId))
  }
