import type { TextStyle } from 'react-native'

/** Shared color styles. The app has none yet. */
export const colorStyle: Record<string, TextStyle> = {}
