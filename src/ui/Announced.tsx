import { useEffect, type ReactNode } from 'react'
import { AccessibilityInfo } from 'react-native'

/** Has a phone say a text as soon as it is there. A browser does so for what has the role "alert". */
export function Announced({ text }: { text: ReactNode }) {
  useEffect(() => {
    if (typeof text === 'string' && text) AccessibilityInfo.announceForAccessibility(text)
  }, [text])
  return null
}
