export function firstOfEachId<Row extends { id?: unknown }>(rows: readonly Row[]): Row[] {
  const seen = new Set<unknown>()
  return rows.filter(({ id }) => !seen.has(id) && seen.add(id))
}
