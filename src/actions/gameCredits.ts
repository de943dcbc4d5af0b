import type { Activity } from '../core/models/loyalty/Activity'
import { LoyaltyService } from '../core/services/LoyaltyService'

// Whether a game earned its points although its report has failed is told by the activity that counts
// such games: the answer may have got lost. Games that are known to be credited prove nothing.

/** How many games of each activity are known to be credited. */
const credits = new Map<number, number>()
const creditsOf = ({ id }: Activity) => credits.get(id) ?? 0

/** What each loaded record of an activity counts besides those that were known by then. */
const others = new WeakMap<Activity, number>()

/** Remembers how far an activity has counted before a game is played. */
export function noteCounter(counter?: Activity | null) {
  if (!counter || others.has(counter)) return
  others.set(counter, counter.user_num_completions - creditsOf(counter))
}

export function noteCredit(counter?: Activity | null) {
  if (counter) credits.set(counter.id, creditsOf(counter) + 1)
}

/** Whether a game was credited of which nobody knows yet. From now on it is known. */
export async function findCredit(counter?: Activity | null) {
  if (!counter) return false
  const now = await LoyaltyService.getActivity(counter.id).catch(() => undefined)
  const isFound = Number(now?.user_num_completions) - creditsOf(counter) > others.get(counter)!
  if (isFound) noteCredit(counter)
  return isFound
}
