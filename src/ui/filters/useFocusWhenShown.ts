import { useEffect, useRef } from 'react'

/** Returns a ref for an element that gets the focus when it replaces the pressed button. */
export function useFocusWhenShown(isShown: boolean) {
  const element = useRef<{ focus: () => void }>(null)
  const wasShown = useRef(isShown)

  useEffect(() => {
    if (isShown && !wasShown.current) element.current?.focus()
    wasShown.current = isShown
  }, [isShown])

  return element
}
