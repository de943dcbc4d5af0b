import { coreConfig } from '../config/coreConfig'
import { coreDates } from './coreDates'
import { DateTimeFormatter, type DateUse } from './DateTimeFormatter'
import type { Instant } from './moment'

/**
 * A date of a drawing on the lottery's clock: as the build wants this use shown, else in the screen's
 * own pattern. A text that is no date stays as it is.
 */
export function formatDrawDate(value: Instant, use: DateUse, pattern: string, missing = 'TBD') {
  if (!value) return missing
  const date = coreDates.lotteryDateTimeFor(value)
  if (!date.isValid()) return String(value)
  const text = coreConfig.internalConfig.dateFormatter?.[use]
    ? DateTimeFormatter.getFormattedDateFromMoment(use, date)
    : date.format(pattern)
  // The time stays in one piece.
  return text.replace(/ (?=[AP]M$)/, '\u00a0')
}
