import { useState } from 'react'

/**
 * What a page shows of something that the store has only once for all pages. Its own stays when
 * another one takes that place; `isOwn` may ask as well what the page has so far.
 */
export function useOwn<Value>(current: Value, isOwn: (current: Value, own?: Value) => boolean) {
  const [own, setOwn] = useState(() => (isOwn(current) ? current : undefined))
  if (current !== own && isOwn(current, own)) setOwn(() => current)
  return own
}
