import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'

/** Counts how often the player has come back to the screen. */
export function useVisitCount() {
  const isFocused = useIsFocused()
  const [{ visit, wasFocused }, setVisit] = useState({ visit: 0, wasFocused: isFocused })
  if (isFocused !== wasFocused) {
    setVisit({ visit: isFocused ? visit + 1 : visit, wasFocused: isFocused })
  }
  return visit
}
