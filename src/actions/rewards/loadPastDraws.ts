import type { Thunk } from '../../store/types'
import { waitBriefly } from '../waitBriefly'
import { fetchAllRewards, fetchSweepstakeDraws } from './rewards'

/** Loads the drawings that are over, and the rewards behind them, which only tell more of them. */
export const loadPastDraws = (): Thunk<Promise<boolean>> => async (dispatch) => {
  const [worked] = await Promise.all([
    dispatch(fetchSweepstakeDraws()),
    waitBriefly(dispatch(fetchAllRewards())),
  ])
  return worked
}
