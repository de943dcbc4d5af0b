import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

/**
 * Runs a task when the player comes back to the screen from elsewhere. Whoever has only looked at a
 * page that he opened from it, such as the details of a row, finds everything as he left it.
 */
export function useOnReturn(task: () => void) {
  const { key } = useRoute()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const wentElsewhere = useRef(false)
  const run = useEffectEvent(task)

  useEffect(() => {
    if (isFocused && wentElsewhere.current) run()
    // A page that was opened from this one lies above it in the same stack.
    wentElsewhere.current = !isFocused && navigation.getState()?.routes.at(-1)?.key === key
  }, [isFocused, navigation, key])
}
