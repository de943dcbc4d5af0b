import type { ViewStyle } from 'react-native'

// The phone's way draws the child anew when it is pinned or let go, and a video in it starts again.
export const pinFirst: (typeof import('./pinFirst'))['pinFirst'] = (isPinned) => ({
  scroller: {},
  child: isPinned ? ({ position: 'sticky', top: 0, zIndex: 10 } as object as ViewStyle) : undefined,
})
