import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'

const get = (path: string) => API.get({ url: `/activity/api/${path}` })

/** The activities of the activity service, which stands beside the loyalty gateway's. */
export const ActivityService = {
  getActivities(mobile: boolean, featured?: boolean, bonus?: boolean) {
    const filters = [
      'sort=featured,desc',
      'sort=order,asc',
      'sort=createdDate,desc',
      mobile ? 'visibilityMobile.equals=true' : 'visibilityWeb.equals=true',
    ]
    if (featured !== undefined) filters.push(`featured.equals=${featured}`)
    if (bonus !== undefined) filters.push(`isBonus.equals=${bonus}`)
    return get(`v2/activities?${filters.join('&')}`)
  },

  getUserActivities(mobile: boolean, featured = false, bonus?: boolean) {
    const filters = [`webOnly=${!mobile}`, `featured=${featured}`]
    if (bonus !== undefined) filters.push(`isBonus=${bonus}`)
    return get(`v2/user/activities?${filters.join('&')}`)
  },

  fetchActivity: (activityId: number | string) => get(`v1/activity/${encodeValue(activityId)}`),

  credit: (activityId: number | string) =>
    API.post({ url: `/activity/api/v1/activity/${encodeValue(activityId)}/credit`, body: {} }),

  fetchActivityWithFreqCap: (activityId: number | string) =>
    get(`v1/activity/${encodeValue(activityId)}/player`),

  getActivity: (activityId: number | string) => get(`v1/activities/${encodeValue(activityId)}`),

  getBonusCampaign: (campaignId: number | string) =>
    get(`v1/bonus-campaign/${encodeValue(campaignId)}`),

  getActivityWithFreqCap: (activityId: number | string) =>
    get(`v1/activities/${encodeValue(activityId)}/player`),
}
