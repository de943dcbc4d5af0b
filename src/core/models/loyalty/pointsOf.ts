import { Activity, type ActivityRecord } from './Activity'

/** What a completion earns, with the best campaign, which some back ends have worked out already. */
export const pointsOf = (activity: ActivityRecord & { totalBonusPoints?: number }) =>
  activity.totalBonusPoints ||
  Activity.JsonToActivity(activity).totalBonusPoints ||
  activity.num_points
