import { fetchUserActivities } from '../../actions/activities/activities'
import type { Thunk } from '../../store/types'

/** Returns whether an activity is still on the player's list, which is reloaded if possible. */
export const isStillOffered =
  (activityId: number): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    await dispatch(fetchUserActivities())
    return getState().loyalty.userActivities.some(({ id }) => id === activityId)
  }
