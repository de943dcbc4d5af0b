/**
 * Adds a page to a list. What has come to the front meanwhile has moved the last rows into the next
 * page, which brings them once more.
 */
export function addPage<Row>(
  rows: readonly Row[],
  page: readonly Row[],
  idOf: (row: Row) => unknown = ownId,
): Row[] {
  const ids = new Set(rows.map(idOf))
  const others = page.filter((row) => idOf(row) == null || !ids.has(idOf(row)))

  // Without ids only a whole run of rows tells that they are the same.
  const textOf = (some: readonly Row[]) => JSON.stringify(some)
  let repeated = Math.min(rows.length, others.length)
  while (repeated > 0 && textOf(rows.slice(-repeated)) !== textOf(others.slice(0, repeated))) {
    repeated--
  }
  return [...rows, ...others.slice(repeated)]
}

const ownId = (row: unknown) => (row as { id?: unknown }).id
