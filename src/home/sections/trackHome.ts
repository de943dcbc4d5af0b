import { recordEvent, type TrackerParameters } from '../../foundation/googleAnalyticsTracker'

/** Records what the player has pressed on the home screen. */
export const trackHome = (
  componentName: string,
  action: string,
  payload?: TrackerParameters['payload'],
) => recordEvent({ source: 'S_Home', componentName, action }, payload)
