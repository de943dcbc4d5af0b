import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'

/**
 * Returns a check that fails once the player has left the page, even if they have come back to its
 * tab since. `isFocused` alone may still call a closed page focused then.
 */
export function useVisitCheck() {
  const { isFocused } = useNavigation()
  const isMounted = useRef(false)
  useEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
    }
  }, [])
  return () => isMounted.current && isFocused()
}
