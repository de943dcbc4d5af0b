import type { ViewStyle } from 'react-native'

/** Lets the pages of a scroll view come to rest at this distance from its left edge. */
export const snapInset: (inset: number) => ViewStyle | undefined = () =>
  // Phones count from the content's own edge.
  undefined
