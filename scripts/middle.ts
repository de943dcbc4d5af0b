/** The middle of several measurements, which one that was disturbed doesn't change. */
export const middle = (values: readonly number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!
