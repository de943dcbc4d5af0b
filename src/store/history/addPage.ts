/**
 * Adds a page to a list. What has come to the front meanwhile has moved the last rows into the next
 * page, which brings them once more.
 */
export function addPage<Row>(rows: readonly Row[], page: readonly Row[]): Row[] {
  const textOf = (some: readonly Row[]) => JSON.stringify(some)
  let repeated = Math.min(rows.length, page.length)
  while (repeated > 0 && textOf(rows.slice(-repeated)) !== textOf(page.slice(0, repeated))) {
    repeated--
  }
  return [...rows, ...page.slice(repeated)]
}
