import { fetchUserActivities } from '../../actions/activities/activities'
import type { Thunk } from '../../store/types'

/** Reloads the player's activities if possible, and returns whether this one is still offered. */
export const checkIfStillOffered =
  (activityId: number): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    await dispatch(fetchUserActivities())
    return getState().loyalty.userActivities.some(({ id }) => id === activityId)
  }
