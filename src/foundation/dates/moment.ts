// This build knows the time zones' rules for the years 2021 to 2031 only; the full one is twelve
// times as large. Import the date library from here, never from its package.
import moment from 'moment-timezone/builds/moment-timezone-with-data-10-year-range'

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
