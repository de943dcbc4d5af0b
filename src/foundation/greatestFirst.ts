type Value = string | number | null | undefined

/** Orders by a value, compared as the text or number that it is; rows without one go last. */
export const greatestFirst =
  <Row>(valueOf: (row: Row) => Value) =>
  (one: Row, other: Row) => {
    const [first, second] = [valueOf(one) || '', valueOf(other) || '']
    if (first === second) return 0
    return first > second ? -1 : 1
  }
