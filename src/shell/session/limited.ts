import { errorService } from '../../foundation/errorService'
import { inTime } from '../../platform/inTime'

/** Waits for a back end, but not for ever: one that stays silent must not hold up the others. */
export const limited = (answer: Promise<unknown>) =>
  inTime(answer, 10_000).catch(errorService.logException)
