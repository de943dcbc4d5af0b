import { appDates } from '../../foundation/dates/appDates'

/** Whether a moment is over on the lottery's clock; one that isn't set never is. */
export const isPast = (date?: string) => !!date && appDates.lotteryDateTimeFor(date).isBefore()

export const isAhead = (date?: string) => !!date && appDates.lotteryDateTimeFor(date).isAfter()

/** A date of a drawing on the lottery's clock. A text that is no date stays as it is. */
export function formatDate(date: string | undefined, pattern: string) {
  if (!date) return 'TBD'
  const moment = appDates.lotteryDateTimeFor(date)
  return moment.isValid() ? moment.format(pattern) : date
}
