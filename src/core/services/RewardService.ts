import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'

type Id = number | string

/** A reward of the reward service; the loyalty gateway's are those of `LoyaltyService`. */
export type CatalogueReward = { id: number; key: string; type: string }

const get = <Body>(path: string) => API.get<Body>({ url: `/reward/api/${path}` })

const post = (path: string, body: unknown) => API.post({ url: `/reward/api/${path}`, body })

export const RewardService = {
  getRewardList: (deviceType: string) =>
    get<CatalogueReward[]>(`v1/rewards?deviceType=${encodeValue(deviceType)}`),

  getRewards(mobile: boolean, featured = false, type?: string, state?: string) {
    const filters = ['sort=order,asc', 'sort=createdDate,desc']
    if (type) filters.push(`type.equals=${encodeValue(type)}`)
    filters.push(mobile ? 'visibilityMobile.equals=true' : 'visibilityWeb.equals=true')
    filters.push(`featured.equals=${featured}`)
    if (state) filters.push(`rewardState.equals=${encodeValue(state)}`)
    return get<CatalogueReward[]>(`v2/rewards?${filters.join('&')}`)
  },

  getUserRewards(mobile: boolean, featured = false, type?: string) {
    const filters = ['sort=featured,desc', 'sort=order,asc', 'sort=createdDate,desc']
    filters.push(`webOnly=${!mobile}`, `featured=${featured}`)
    if (type) filters.push(`type=${encodeValue(type)}`)
    return get<CatalogueReward[]>(`v2/user/rewards?${filters.join('&')}`)
  },

  fetchRewardDetails: (rewardId: Id) => get<CatalogueReward>(`v1/rewards/${encodeValue(rewardId)}`),

  redeemReward: (rewardId: Id, quantity: number) =>
    post(`v1/rewards/${encodeValue(rewardId)}/redeem`, { quantity }),

  redeemRewardV2: (rewardId: Id, quantity: number) =>
    post(`v2/rewards/${encodeValue(rewardId)}/redeem`, { quantity }),

  getRewardWithFrequencyCap: (rewardId: Id) =>
    get<CatalogueReward>(`v1/rewards/${encodeValue(rewardId)}/player`),

  claimFreeEntry: (rewardId: Id, recaptcha: string) =>
    post(`v1/rewards/${encodeValue(rewardId)}/redeem/free`, { quantity: 1, recaptcha }),
}
