import { RewardActionTypes as types } from '../../core/models/loyalty/RewardActionTypes'
import { CodeService } from '../../core/services/CodeService'
import { FrequencyService } from '../../core/services/FrequencyService'
import { load } from '../../store/load'

type Id = number | string

/** How many of a coupon are left. */
export const fetchCoupon = (couponKey: string) =>
  load(types.GET_COUPON, () => CodeService.getDetails(couponKey))

/** Asks for all coupons at once. If one fails, there are none. */
const loadAll = <Key>(keys: readonly Key[], ask: (key: Key) => Promise<unknown>) =>
  load(types.GET_COUPONS, () => Promise.all(keys.map(ask)), { toFailure: (e) => ({ e }) })

export const fetchCoupons = (couponKeys: readonly string[]) =>
  loadAll(couponKeys, CodeService.getDetails)

/** How often rewards can be redeemed by all players together. */
export const fetchRedemptions = (rewardIds: readonly Id[]) =>
  loadAll(rewardIds, FrequencyService.getGlobalFrequency)

/** How often all players together can redeem one reward; nothing after a failure. */
export async function fetchRedemption(rewardId: Id) {
  try {
    return await FrequencyService.getGlobalFrequency(rewardId)
  } catch (error) {
    console.warn('The frequency of a reward is missing', error)
    return undefined
  }
}
