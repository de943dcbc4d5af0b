import type { Draw } from '../../core/models/promotions/Draw'
import { constants } from '../../foundation/config/constants'
import { appDates } from '../../foundation/dates/appDates'

export type DrawingStatus = 'open' | 'endingSoon' | 'ended'

/** Returns whether players can still enter a drawing, and whether that ends soon. */
export function getDrawingStatus(
  { end }: Pick<Draw, 'end'>,
  periodDays = constants.UPCOMING_GAME_PERIOD,
): DrawingStatus {
  if (!end) return 'open'
  const lastEntry = appDates.lotteryDateTimeFor(end)
  if (lastEntry.isBefore()) return 'ended'
  const endOfPeriod = appDates.now().add(periodDays, 'days').endOf('day')
  return lastEntry.isAfter(endOfPeriod) ? 'open' : 'endingSoon'
}
