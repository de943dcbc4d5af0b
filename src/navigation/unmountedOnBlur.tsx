import { useIsFocused } from '@react-navigation/native'
import type { ComponentType } from 'react'

/** Draws the component only while its route has the focus, so that every visit starts anew. */
export function unmountedOnBlur(Component: ComponentType): ComponentType {
  return function WhileFocused(props) {
    return useIsFocused() ? <Component {...props} /> : null
  }
}
