import { appDates } from '../../foundation/dates/appDates'

export const formatPastTime = (date?: string) =>
  date ? appDates.formatDayMonthYearAndTime(date) : ''
