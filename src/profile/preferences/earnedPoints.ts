import type { ActivityRecord } from '../../core/models/loyalty/Activity'
import { pointsOf } from '../../core/models/loyalty/pointsOf'
import type { PreferenceCategory } from '../../core/models/profile/PreferenceCategory'

const promotionKeys = ['PROMOTIONS_EMAIL', 'PROMOTIONS_PUSH']

/** What a saved tab with the promotions on brings, as long as their activity can be completed. */
export function earnedPoints(
  categories: PreferenceCategory[],
  activity: ActivityRecord | undefined,
  maximumLimitReached: boolean,
) {
  const isPromotionsPreferenceToggledOn = categories.some(
    ({ key, booleanValue }) => booleanValue && promotionKeys.includes(key),
  )
  const isEarned = isPromotionsPreferenceToggledOn && !maximumLimitReached
  return isEarned && activity ? pointsOf(activity) : undefined
}
