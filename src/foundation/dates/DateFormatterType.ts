/** The kinds of date patterns. A client build can choose one for each `DateSetting`. */
export const DateFormatterType = {
  DateFormat: 'DateFormat',
  DateTimeFormat: 'DateTimeFormat',
  TimeFormat: 'TimeFormat',
} as const

export type DateFormatterType = (typeof DateFormatterType)[keyof typeof DateFormatterType]

export const dateFormatterTypeFromString = (text?: string) =>
  Object.values(DateFormatterType).find((type) => type === text)
