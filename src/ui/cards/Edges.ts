import type { ViewStyle } from 'react-native'

/** Distances from the edges of whatever something lies on. */
export type Edges = Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>
