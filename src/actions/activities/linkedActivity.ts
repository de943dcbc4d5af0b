import { LoyaltyActionTypes as types } from '../../core/models/loyalty/LoyaltyActionTypes'
import { LoyaltyService } from '../../core/services/LoyaltyService'
import { load } from '../../store/load'

// A link to an activity is looked up beside the lists that the screens show, which stay as they are.

export const fetchLoyaltyActivities = () =>
  load(types.FETCH_LOYALTY_ACTIVITIES, () => LoyaltyService.getActivities())

export const fetchLoyaltyUserActivities = () =>
  load(types.FETCH_LOYALTY_ACTIVITIES, () => LoyaltyService.getUserActivities())

export const setActivity = (activityId: number | string) =>
  load(types.FETCH_ACTIVITY_DETAILS, () => LoyaltyService.getActivity(activityId))

export const resetActivitiesDetails = () => ({ type: types.RESET_ACTIVITY_DETAILS })
