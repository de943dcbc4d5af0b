import { listOf } from '../../core/models/listOf'
import { Activity } from '../../core/models/loyalty/Activity'
import { ActivityList } from '../../core/models/loyalty/ActivityList'
import { LoyaltyActionTypes as types } from '../../core/models/loyalty/LoyaltyActionTypes'
import { LoyaltyService } from '../../core/services/LoyaltyService'
import { constants } from '../../foundation/config/constants'
import { load, loadQuietly } from '../../store/load'
import { isLoggedIn } from '../../store/slices/authentication'
import type { Thunk } from '../../store/types'

// Some activities have a place of their own in the app. A client's build names them by a key; one
// that has no such activity sets none.

type KeyedActivity =
  | typeof types.SET_SELECTED_ACTIVITY
  | typeof types.GET_SIGN_IN_ACTIVITY
  | typeof types.GET_INVITE_FRIENDS_ACTIVITY
  | typeof types.GET_INVITE_ACCEPTED_ACTIVITY
  | typeof types.GET_PROMOTIONS_EMAIL_OPT_IN_ACTIVITY
  | typeof types.GET_PROMOTIONS_PUSH_NOTIFICATION_OPT_IN_ACTIVITY
  | typeof types.FETCH_INTEREST_ACTIVITY_TO_ACTIVITIES

const findActivity = async (key: string | undefined, forPlayer = false) => {
  if (!key) return undefined
  return forPlayer ? LoyaltyService.getUserActivityByKey(key) : LoyaltyService.getActivityByKey(key)
}

/** `forPlayer` brings along how often this player has completed it. */
export const getActivityByKey = (
  key: string | undefined,
  type: KeyedActivity,
  forPlayer?: boolean,
) => load(type, () => findActivity(key, forPlayer))

type KeySetting =
  | 'SIGN_IN_ACTIVITY_KEY'
  | 'INVITE_FRIENDS_ACTIVITY_KEY'
  | 'INVITE_ACCEPTED_ACTIVITY_KEY'
  | 'HOME_PROMO_CODE_ACTIVITY_KEY'
  | 'PROMOTIONS_EMAIL_OPT_IN_ACTIVITY_KEY'
  | 'PROMOTIONS_PUSH_NOTIFICATION_OPT_IN_ACTIVITY_KEY'

const getByKeyOf = (setting: KeySetting, type: KeyedActivity, forPlayer?: boolean) =>
  getActivityByKey(constants[setting], type, forPlayer)

export const getSignInActivity = () =>
  getByKeyOf('SIGN_IN_ACTIVITY_KEY', types.GET_SIGN_IN_ACTIVITY, true)

export const resetSignInActivity = () => ({ type: types.RESET_SIGN_IN_ACTIVITY })

export const getInviteFriendsActivity = () =>
  getByKeyOf('INVITE_FRIENDS_ACTIVITY_KEY', types.GET_INVITE_FRIENDS_ACTIVITY)

export const getInviteAcceptedActivity = () =>
  getByKeyOf('INVITE_ACCEPTED_ACTIVITY_KEY', types.GET_INVITE_ACCEPTED_ACTIVITY)

/** The promo-code activity of the home screen; it becomes the selected activity. */
export const getPromoCodeActivity = () =>
  getByKeyOf('HOME_PROMO_CODE_ACTIVITY_KEY', types.SET_SELECTED_ACTIVITY)

export const getPromotionsEmailActivity = () =>
  getByKeyOf('PROMOTIONS_EMAIL_OPT_IN_ACTIVITY_KEY', types.GET_PROMOTIONS_EMAIL_OPT_IN_ACTIVITY)

export const getPromotionsPushActivity = () =>
  getByKeyOf(
    'PROMOTIONS_PUSH_NOTIFICATION_OPT_IN_ACTIVITY_KEY',
    types.GET_PROMOTIONS_PUSH_NOTIFICATION_OPT_IN_ACTIVITY,
  )

/** The player's activities, and among them the survey of interests. */
export const fetchUserActivitiesWithInterests =
  (page?: number, size?: number): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    const fetchPage = () => LoyaltyService.getUserActivities(page, size)
    const isThere = await dispatch(loadQuietly(types.USER_ACTIVITIES, fetchPage))

    const { ACTIVITY_KEY } = constants.INTERESTS_SURVEY
    const survey = getActivityByKey(ACTIVITY_KEY, types.FETCH_INTEREST_ACTIVITY_TO_ACTIVITIES)
    return (await dispatch(survey)) && isThere
  }

/** The survey of the player's interests; it becomes the selected activity. */
export const getInterestsActivity = (): Thunk<Promise<boolean>> => (dispatch, getState) => {
  const { ACTIVITY_KEY } = constants.INTERESTS_SURVEY
  return dispatch(
    getActivityByKey(ACTIVITY_KEY, types.SET_SELECTED_ACTIVITY, isLoggedIn(getState())),
  )
}

export const getHomeActivities = () =>
  load(types.FETCH_HOME_ACTIVITIES, async () => {
    const records = await Promise.all([
      findActivity(constants.INVITE_FRIENDS_ACTIVITY_KEY),
      findActivity(constants.INTERESTS_SURVEY.ACTIVITY_KEY),
      findActivity(constants.HOME_PROMO_CODE_ACTIVITY_KEY),
    ])
    const found = records.flatMap((record) => (record ? Activity.JsonToActivity(record) : []))
    return listOf(ActivityList, found).getDateStartSorted().getMobileList()
  })
