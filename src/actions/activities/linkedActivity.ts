import type { Activity } from '../../core/models/loyalty/Activity'
import { LoyaltyActionTypes as types } from '../../core/models/loyalty/LoyaltyActionTypes'
import { LoyaltyService } from '../../core/services/LoyaltyService'
import { load } from '../../store/load'
import type { Thunk } from '../../store/types'

// A link to an activity is looked up beside the lists that the screens show, which stay as they are.

export const fetchLoyaltyActivities = () =>
  load(types.FETCH_LOYALTY_ACTIVITIES, () => LoyaltyService.getActivities())

export const fetchLoyaltyUserActivities = () =>
  load(types.FETCH_LOYALTY_ACTIVITIES, () => LoyaltyService.getUserActivities())

export const setActivity = (activityId: number | string) =>
  load(types.FETCH_ACTIVITY_DETAILS, () => LoyaltyService.getActivity(activityId))

/** The activity of a link, if the player has it. */
export const findLinkedActivity =
  (activityId: number | string): Thunk<Promise<Activity | undefined>> =>
  async (dispatch, getState) => {
    const isThere = await dispatch(fetchLoyaltyUserActivities())
    const { activities } = getState().loyaltyActivities
    dispatch(resetActivitiesDetails())
    // Links hold texts, activities numbers.
    return isThere ? activities?.find(({ id }) => String(id) === String(activityId)) : undefined
  }

export const resetActivitiesDetails = () => ({ type: types.RESET_ACTIVITY_DETAILS })
