import { greatestFirst } from '../../foundation/greatestFirst'

/** Of rows with the same time the one that came last is the newest. */
export const newestFirst = <Row>(
  rows: readonly Row[],
  timeOf: (row: Row) => string | null | undefined,
) => [...rows].reverse().sort(greatestFirst(timeOf))
