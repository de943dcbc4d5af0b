import { recordEvent, type TrackerEvent } from '../foundation/googleAnalyticsTracker'

/** Records what the player has done with a reward or a category. */
export const trackReward = (trackEvent: TrackerEvent, rewardId: number | string = '') =>
  recordEvent(trackEvent, { reward_id: rewardId })
