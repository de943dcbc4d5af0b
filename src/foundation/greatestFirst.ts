type Value = string | number | null | undefined

/** Sorts rows by a string or a number, greatest first. Rows without a value come last. */
export const greatestFirst =
  <Row>(valueOf: (row: Row) => Value) =>
  (firstRow: Row, secondRow: Row) => {
    const [first, second] = [valueOf(firstRow) || '', valueOf(secondRow) || '']
    if (first === second) return 0
    return first > second ? -1 : 1
  }
