import { createReportQueue } from './reportQueue'

export type EventParams = Record<string, unknown>

const queue = createReportQueue('ANALYTICS_URL')
let isCollecting = false
const userProperties: Record<string, string> = {}

export const analytics = {
  /** Nothing is collected before this is switched on. */
  setCollectionEnabled: (isEnabled: boolean) => void (isCollecting = isEnabled),

  logEvent(name: string, params: EventParams = {}) {
    if (isCollecting) queue.add({ name, params, user: { ...userProperties } })
  },

  /** Every event that follows is this player's. */
  setUserId: (id: string) => analytics.setUserProperty('user_id', id),
  setUserProperty: (name: string, value: string) => void (userProperties[name] = value),

  logScreenView: (view: { screen_name: string; screen_class: string }) =>
    analytics.logEvent('screen_view', view),
}
