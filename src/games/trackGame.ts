import { recordEvent, type TrackerEvent } from '../foundation/googleAnalyticsTracker'

/** Records what the player has done with a game. */
export const trackGame = (trackEvent: TrackerEvent, gameId: number) =>
  recordEvent(trackEvent, { game_id: gameId })
