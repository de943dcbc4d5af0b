import type { Activity } from '../../core/models/loyalty/Activity'
import { LoyaltyActionTypes as types } from '../../core/models/loyalty/LoyaltyActionTypes'
import { LoyaltyService } from '../../core/services/LoyaltyService'
import { load } from '../../store/load'
import type { ActivityCompletion } from '../../store/slices/loyalty'

type Id = number | string

/** Without a size all come at once. */
export const fetchUserActivities = (page?: number, size?: number) =>
  load(types.USER_ACTIVITIES, () => LoyaltyService.getUserActivities(page, size))

/** What a signed-out player sees. */
export const fetchActivities = () =>
  load(types.USER_ACTIVITIES, () => LoyaltyService.getActivities())

/** Loads an activity and selects it. */
export const getActivity = (activityId: Id) =>
  load(types.ACTIVITY_DETAILS, () => LoyaltyService.getActivity(activityId))

export const setSelectedUserActivity = (activity: Activity) => ({
  type: types.SET_SELECTED_ACTIVITY,
  payload: activity,
})

export const resetSelectedActivity = () => ({ type: types.RESET_SELECTED_ACTIVITY })

/** What the codes of a promo-code activity belong to. */
export const getCampaign = (activityId: Id) =>
  load(types.GET_CAMPAIGN, () => LoyaltyService.getCampaign(activityId))

/** Which activity a key stands for. */
export const getActivityMapping = (key: string) =>
  load(types.GET_ACTIVITY_MAPPING, () => LoyaltyService.getActivityMapping(key))

export const getActivityMappings = () =>
  load(types.GET_ACTIVITY_MAPPINGS, () => LoyaltyService.getActivityMappings())

/** Remembers what the player has earned, for the dialog that tells. */
export const activityCompleted = (completion: ActivityCompletion) => ({
  type: types.ACTIVITY_COMPLETED,
  payload: completion,
})

export const resetActivityCompleted = () => ({ type: types.ACTIVITY_COMPLETED })
