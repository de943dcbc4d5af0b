import { Activity, type ActivityRecord } from './Activity'

/** The points for an activity under its best campaign. Some back ends send this total. */
export const pointsOf = (activity: ActivityRecord & { totalBonusPoints?: number }) =>
  activity.totalBonusPoints ||
  Activity.JsonToActivity(activity).totalBonusPoints ||
  activity.num_points
