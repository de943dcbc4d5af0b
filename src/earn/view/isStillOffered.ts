import { fetchUserActivities } from '../../actions/activities/activities'
import type { Thunk } from '../../store/types'

/**
 * Whether the player can complete an activity now. Where the server doesn't answer, the list that is
 * held tells.
 */
export const isStillOffered =
  (activityId: number): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    await dispatch(fetchUserActivities())
    return getState().loyalty.userActivities.some(({ id }) => id === activityId)
  }
