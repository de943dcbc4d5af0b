import { useState } from 'react'

/**
 * Returns a page's own copy of a store field that all pages share. The copy stays the same when the
 * field changes for another page. `belongsToPage` also receives the copy.
 */
export function usePageValue<Value>(
  current: Value,
  belongsToPage: (current: Value, copy?: Value) => boolean,
) {
  const [copy, setCopy] = useState(() => (belongsToPage(current) ? current : undefined))
  if (current !== copy && belongsToPage(current, copy)) setCopy(() => current)
  return copy
}
