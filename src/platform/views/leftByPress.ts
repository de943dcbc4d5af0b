import type { BlurEvent } from 'react-native'

/**
 * Whether a press beside all fields and buttons has taken the focus from a field. In a browser that
 * press goes on: it reaches a button that the loss of the focus has enabled.
 */
export const isLeftByPress = (_event: BlurEvent) => false
