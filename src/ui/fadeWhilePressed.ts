import type { StyleProp, ViewStyle } from 'react-native'

/** The style of a `Pressable` that fades under the finger. */
export const fadeWhilePressed =
  (...style: StyleProp<ViewStyle>[]) =>
  ({ pressed }: { pressed: boolean }) => [...style, pressed && { opacity: 0.6 }]
