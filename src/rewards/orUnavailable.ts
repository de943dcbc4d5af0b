/** A number in words; one that isn't known is no 0. */
export const orUnavailable = (value: number | undefined, format: (value: number) => string) =>
  value === undefined ? 'Unavailable' : format(value)
