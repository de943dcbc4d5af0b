import { recordEvent, type TrackerParameters } from '../foundation/googleAnalyticsTracker'

/** Records what the player has done in the history. */
export const trackHistory = (
  componentName: string,
  action: string,
  payload?: TrackerParameters['payload'],
) => recordEvent({ source: 'S_History', componentName, action }, payload)
