import { appDates } from '../../foundation/dates/appDates'

export const pastTime = (date?: string) => (date ? appDates.formatDayMonthYearAndTime(date) : '')
