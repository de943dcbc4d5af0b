import { isLoggedIn } from '../../store/slices/authentication'
import type { Thunk } from '../../store/types'
import { fetchUserPoints } from '../points'
import { fetchInterestsResponse } from '../surveys/surveyV2'
import { fetchActivities } from './activities'
import { fetchUserActivitiesWithInterests } from './keyedActivities'

/** Loads what the earn tab shows. */
export const loadEarnList = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  if (!isLoggedIn(getState())) return dispatch(fetchActivities())

  // Without the interests the list shows one activity too many: a second failure doesn't matter.
  if (!(await dispatch(fetchInterestsResponse()))) await dispatch(fetchInterestsResponse())
  await dispatch(fetchUserPoints())
  return dispatch(fetchUserActivitiesWithInterests())
}
