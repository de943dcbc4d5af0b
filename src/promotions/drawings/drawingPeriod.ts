import { appDates } from '../../foundation/dates/appDates'

/** Whether a moment is over on the lottery's clock; one that isn't set never is. */
export const isPast = (date?: string) => !!date && appDates.lotteryDateTimeFor(date).isBefore()

export const isAhead = (date?: string) => !!date && appDates.lotteryDateTimeFor(date).isAfter()

/** A date of a drawing on the lottery's clock. */
export const formatDate = (date: string | undefined, pattern: string) =>
  date ? appDates.lotteryDateTimeFor(date).format(pattern) : 'TBD'
