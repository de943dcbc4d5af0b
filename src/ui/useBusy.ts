import { useRef, useState } from 'react'

/** Runs one task at a time. Ignores others until it ends, so that a second press does nothing. */
export function useBusy() {
  const isRunning = useRef(false)
  const [isBusy, setBusy] = useState(false)

  const run = async (task: () => Promise<unknown>) => {
    if (isRunning.current) return
    isRunning.current = true
    setBusy(true)
    try {
      await task()
    } finally {
      isRunning.current = false
      setBusy(false)
    }
  }
  return { isBusy, run }
}
