import { useEffect, useRef } from 'react'

/** Waits so long. A wait that the next one or the end of the component cuts short never ends. */
export function usePause(ms: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  return () =>
    new Promise<void>((resolve) => {
      clearTimeout(timer.current)
      timer.current = setTimeout(resolve, ms)
    })
}
