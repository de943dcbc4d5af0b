import { useState } from 'react'

/**
 * Returns a page's own value of a field that the store has only once for all pages. The page keeps
 * it when another page changes the field. `belongsToPage` also receives the value kept so far.
 */
export function usePageValue<Value>(
  current: Value,
  belongsToPage: (current: Value, kept?: Value) => boolean,
) {
  const [kept, setKept] = useState(() => (belongsToPage(current) ? current : undefined))
  if (current !== kept && belongsToPage(current, kept)) setKept(() => current)
  return kept
}
