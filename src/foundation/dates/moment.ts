// The date library without its rules of all the world's time zones, which are larger than the rest of
// the app: a build brings those that its client names. Import the library from here alone.
import moment from 'moment-timezone/moment-timezone'
import { timeZones } from '../../platform/device/timeZones'

moment.tz.add(timeZones)

export { moment }

/** An instant together with the zone in which it is shown. */
export type DateTime = moment.Moment

/** An ISO 8601 text, milliseconds since 1970, or a date; nothing at all stands for now. */
export type Instant = string | number | Date | DateTime | null | undefined

/** Seconds since 1970, as a number or as digits. */
export type UnixSeconds = string | number

/** A text without an offset is read as the device's local time. */
export const readInstant = (value: Instant): DateTime =>
  typeof value === 'string' ? moment(value, moment.ISO_8601) : moment(value)
