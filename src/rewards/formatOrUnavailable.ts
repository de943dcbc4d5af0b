/** Formats a number, or returns "Unavailable" if it is unknown. */
export const formatOrUnavailable = (value: number | undefined, format: (value: number) => string) =>
  value === undefined ? 'Unavailable' : format(value)
