import type { Reward } from '../../core/models/loyalty/Reward'
import { constants } from '../../foundation/config/constants'

type Stock = Pick<Reward, 'current_quantity' | 'remaining_coupons'>
type Limits = Pick<Reward, 'max_per_user' | 'max_select_quantity'>
type Limited = Stock & Limits & Pick<Reward, 'num_points' | 'extra_data'>

/** How many units are left of a reward; nothing where the platform doesn't say. */
export const stockOf = ({ current_quantity, remaining_coupons }: Stock) =>
  current_quantity || (remaining_coupons ?? current_quantity ?? undefined)

/** The most that one player may have, if there is such a limit. */
export const limitOf = ({ max_per_user, max_select_quantity }: Limits) =>
  max_per_user ?? max_select_quantity ?? undefined

/**
 * The most entries in a drawing that a balance is good for; a fraction where points are left over. One
 * that isn't known limits nothing.
 */
export function capEntries(reward: Limited, balance = Infinity) {
  const stock = stockOf(reward) ?? 0
  const affordable = reward.num_points > 0 ? balance / reward.num_points : stock
  return Math.min(stock, affordable, limitOf(reward) ?? Infinity)
}

/** The most units of any other reward, which may have a limit of its own, or else the build's. */
export function capQuantity(reward: Limited, balance?: number) {
  const limit = Number(reward.extra_data?.max_limit) || constants.REWARDS_MAXIMUM || Infinity
  return Math.min(capEntries(reward, balance), limit)
}
