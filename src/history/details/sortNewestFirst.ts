import { greatestFirst } from '../../foundation/greatestFirst'

/** Sorts rows by time, newest first. Of rows with the same time, the last one is the newest. */
export const sortNewestFirst = <Row>(
  rows: readonly Row[],
  getTime: (row: Row) => string | null | undefined,
) => [...rows].reverse().sort(greatestFirst(getTime))
