/** Sets dashes between the groups of a ticket's long entry code, so that people can read it. */
export function groupEntryCode(code: string, sizes = [5, 5, 5, 5, 5]): string {
  let start = 0
  const groups = sizes.map((size) => code.slice(start, (start += size)))
  return groups.filter(Boolean).join('-')
}
