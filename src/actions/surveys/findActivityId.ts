import { LoyaltyService } from '../../core/services/LoyaltyService'

/** The activity that a key of the client's build stands for, if there is one. */
export async function findActivityId(key?: string) {
  if (!key) return undefined
  return (await LoyaltyService.getActivityMapping(key))?.activityId
}
