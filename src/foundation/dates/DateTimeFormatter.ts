import { coreConfig, type InternalConfig } from '../config/coreConfig'
import { coreDates } from './coreDates'
import { DateFormatterType, dateFormatterTypeFromString } from './DateFormatterType'
import type { DateTime, Instant, UnixSeconds } from './moment'

/** A setting for some of the dates that players see. It chooses the kind of pattern. */
export type DateSetting = keyof NonNullable<InternalConfig['dateFormatter']>

function getDateFormat(setting: DateSetting): string {
  switch (coreConfig.internalConfig.dateFormatter?.[setting]) {
    case DateFormatterType.DateFormat:
      return coreConfig.defaultDateFormat
    case DateFormatterType.TimeFormat:
      return coreConfig.defaultTimeFormat
    case DateFormatterType.DateTimeFormat:
      return coreConfig.defaultDateTimeFormat
    default:
      return coreConfig.defaultDateTimeFormatFallback
  }
}

export const DateTimeFormatter = {
  dateFormatterTypeToString: (type?: DateFormatterType): string | undefined =>
    dateFormatterTypeFromString(type),
  dateFormatterTypeFromString,
  getDateFormat,
  getFormattedDateFromDateString: (setting: DateSetting, value: Instant) =>
    coreDates.formatDateString(value, getDateFormat(setting)),
  getFormattedDateFromMoment: (setting: DateSetting, value: DateTime) =>
    coreDates.formatMomentDate(value, getDateFormat(setting)),
  getFormattedDateFromTimeStamp: (setting: DateSetting, seconds: UnixSeconds) =>
    coreDates.formatTimeStamp(seconds, getDateFormat(setting)),
  getFormattedDateFromCurrentTime: (setting: DateSetting) =>
    coreDates.formatCurrentTime(getDateFormat(setting)),
}
