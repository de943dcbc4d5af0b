/**
 * Adds a page to a list. What has come to the front meanwhile has moved rows that are there already
 * into this page, which brings them once more.
 */
export function addPage<Row>(
  rows: readonly Row[],
  page: readonly Row[],
  idOf: (row: Row) => unknown = ownId,
): Row[] {
  const ids = new Set(rows.map(idOf))
  const others = page.filter((row) => idOf(row) == null || !ids.has(idOf(row)))
  if (others.every((row) => idOf(row) != null)) return [...rows, ...others]

  // Without ids only a whole run of rows tells that they are the same; a single one may be another
  // redemption of that day, unless it is the last.
  const texts = others.map((row) => JSON.stringify(row))
  const first = texts.length > 1 ? 0 : rows.length - 1
  const begin = rows.findIndex(
    (_, place) =>
      place >= first &&
      rows
        .slice(place, place + texts.length)
        .every((row, index) => JSON.stringify(row) === texts[index]),
  )
  return [...rows, ...others.slice(begin < 0 ? 0 : rows.length - begin)]
}

const ownId = (row: unknown) => (row as { id?: unknown }).id
