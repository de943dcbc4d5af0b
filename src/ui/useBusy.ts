import { useRef, useState } from 'react'

/** Runs one task at a time: what is asked for meanwhile, as by a second press, doesn't begin. */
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
