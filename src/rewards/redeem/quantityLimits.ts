import type { Reward } from '../../core/models/loyalty/Reward'
import { constants } from '../../foundation/config/constants'

type Stock = Pick<Reward, 'current_quantity' | 'remaining_coupons'>
type Limits = Pick<Reward, 'max_per_user' | 'max_select_quantity'>
type LimitedReward = Stock & Limits & Pick<Reward, 'num_points' | 'extra_data'>

/** Returns how many units of a reward are left, or undefined if the back end doesn't say. */
export const getStock = ({ current_quantity, remaining_coupons }: Stock) =>
  current_quantity || (remaining_coupons ?? current_quantity ?? undefined)

/** Returns the maximum per player, or undefined if there is none. */
export const getPlayerLimit = ({ max_per_user, max_select_quantity }: Limits) =>
  max_per_user ?? max_select_quantity ?? undefined

/**
 * Returns the maximum number of entries in a drawing, as a fraction if some points would be left
 * over. An unknown balance sets no limit.
 */
export function getMaxEntries(reward: LimitedReward, balance = Infinity) {
  const stock = getStock(reward) ?? 0
  const affordableQuantity = reward.num_points > 0 ? balance / reward.num_points : stock
  return Math.min(stock, affordableQuantity, getPlayerLimit(reward) ?? Infinity)
}

/** Returns the maximum quantity for other rewards. A reward's own limit replaces the build's. */
export function getMaxQuantity(reward: LimitedReward, balance?: number) {
  const limit = Number(reward.extra_data?.max_limit) || constants.REWARDS_MAXIMUM || Infinity
  return Math.min(getMaxEntries(reward, balance), limit)
}
