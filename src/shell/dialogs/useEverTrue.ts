import { useState } from 'react'

/**
 * Whether a dialog has ever been needed. Few players see one: drawn before, each would only keep the
 * first screen waiting.
 */
export function useEverTrue(isNeeded: boolean) {
  const [wasNeeded, setWasNeeded] = useState(isNeeded)
  if (isNeeded && !wasNeeded) setWasNeeded(true)
  return wasNeeded
}
