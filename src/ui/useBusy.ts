import { useRef, useState } from 'react'

/** Runs one task at a time, and ignores others until it ends, such as those of a second press. */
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
