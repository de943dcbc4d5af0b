import type { ComponentProps } from 'react'
import type { GestureResponderEvent, NativeTouchEvent } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

let pressed: NativeTouchEvent | undefined

/**
 * The second of two quick presses is meant for what lay there at the first. Where a press has opened
 * or closed a page, another button may have come under the finger.
 */
function isStray({ nativeEvent: touch }: GestureResponderEvent) {
  const isSecond =
    !!pressed &&
    touch.timestamp - pressed.timestamp < 300 &&
    Math.hypot(touch.pageX - pressed.pageX, touch.pageY - pressed.pageY) < 20
  if (isSecond && touch.target !== pressed?.target) return true
  pressed = touch
  return false
}

/** Recognises the gestures of everything below it. */
export const GestureRoot = (props: ComponentProps<typeof GestureHandlerRootView>) => (
  <GestureHandlerRootView {...props} onStartShouldSetResponderCapture={isStray} />
)
