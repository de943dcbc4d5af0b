import type { ViewStyle } from 'react-native'

// `stickyHeaderIndices` mounts a child again when it is pinned or released, which restarts videos.
export const pinFirst: (typeof import('./pinFirst'))['pinFirst'] = (isPinned) => ({
  scroller: {},
  child: isPinned ? ({ position: 'sticky', top: 0, zIndex: 10 } as object as ViewStyle) : undefined,
})
