import { useEffect, useRef } from 'react'

/** For a part that shows once the pressed button has gone: its handle gets the focus then. */
export function useNextFocus(isShown: boolean) {
  const next = useRef<{ focus: () => void }>(null)
  const wasShown = useRef(isShown)

  useEffect(() => {
    if (isShown && !wasShown.current) next.current?.focus()
    wasShown.current = isShown
  }, [isShown])

  return next
}
