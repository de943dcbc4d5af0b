import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'

/** Counts how often the player has come to the screen: a key for what starts anew each time. */
export function useVisit() {
  const isFocused = useIsFocused()
  const [{ visit, wasFocused }, setVisit] = useState({ visit: 0, wasFocused: isFocused })
  if (isFocused !== wasFocused) {
    setVisit({ visit: isFocused ? visit + 1 : visit, wasFocused: isFocused })
  }
  return visit
}
