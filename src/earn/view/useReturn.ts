import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'

/** Makes a promise that is kept once the player comes back to the screen. */
export function useReturn() {
  const onReturn = useRef<() => void>(undefined)

  useFocusEffect(
    useCallback(() => {
      onReturn.current?.()
      onReturn.current = undefined
    }, []),
  )
  return () =>
    new Promise<void>((resolve) => {
      onReturn.current = resolve
    })
}
