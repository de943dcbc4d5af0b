import { randomUUID } from 'node:crypto'
import type { Activity, Credit } from './data/activities.ts'
import type { World } from './world.ts'

function worthOf({ num_points, campaigns }: Activity) {
  const worths = campaigns.map(({ multiplier, point_gift }) =>
    multiplier ? num_points * multiplier : num_points + (point_gift ?? 0),
  )
  return Math.max(num_points, ...worths)
}

/** Credits the player once more, if the activity's limit allows it. Answers the points. */
export function completeActivity(world: World, activity: Activity, points = worthOf(activity)) {
  if (activity.freq_cap && activity.user_num_completions >= activity.freq_cap) return 0

  activity.user_num_completions++
  creditPoints(world, activity, points)
  return points
}

/** Adds points to the balance and a line to the activity history. */
export function creditPoints(
  { loyalty }: World,
  activity: Activity,
  points: number,
  more: Partial<Credit> = {},
) {
  loyalty.points.redeemable += points
  loyalty.points.total += points
  loyalty.credits.unshift({
    ...activity,
    id: 50_000 + loyalty.credits.length,
    num_points: points,
    base_num_points: String(activity.num_points),
    date_awarded: Math.floor(Date.now() / 1000),
    base_extra_data: activity.extra_data,
    ...more,
    extra_data: { ...more.extra_data, transactionKey: randomUUID() },
  })
}
