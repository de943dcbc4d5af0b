import { appDates } from '../foundation/dates/appDates'
import type { Instant } from '../foundation/dates/moment'

export const formatDay = (date: Instant) => (date ? appDates.formatMonthDayCommaYear(date) : 'TBD')
