import { useIsFocused } from '@react-navigation/native'
import { useRef } from 'react'
import type { Loading } from '../lists/useLoading'
import { useOnFocus } from './useOnFocus'

/**
 * Reloads whenever the screen comes into view, even from the details of a row. Only a screen that
 * opens in view doesn't reload, because its content has just started to load.
 */
export function useReloadOnReturn({ reload }: Pick<Loading, 'reload'>) {
  // A screen may also open below another page, and be seen much later.
  const mayBeOld = useRef(!useIsFocused())

  useOnFocus(() => {
    if (mayBeOld.current) reload()
    mayBeOld.current = true
  })
}
