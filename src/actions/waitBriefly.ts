import { inTime } from '../platform/inTime'

/**
 * Waits for what only adds to a page, and answers what came of it. After a few seconds, or a failure,
 * that is nothing: the page shows without it, and the rest fills in when it comes.
 */
export const waitBriefly = <Answer>(loading: Promise<Answer>, longestMs = 3000) =>
  inTime(loading, longestMs).catch(() => undefined)
