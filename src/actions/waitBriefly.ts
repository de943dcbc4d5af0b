import { inTime } from '../platform/inTime'

/**
 * Waits for what only adds to a page, whether it comes or fails. After a few seconds the page shows
 * without it, and the rest fills in when it comes.
 */
export const waitBriefly = (loading: Promise<unknown>, longestMs = 3000) =>
  inTime(loading, longestMs).then(
    () => {},
    () => {},
  )
