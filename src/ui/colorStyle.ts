import type { TextStyle } from 'react-native'

/** Shared colour styles; the app has none yet. */
export const colorStyle: Record<string, TextStyle> = {}
