import type { ScrollViewProps, ViewStyle } from 'react-native'

type Pin = { scroller: Pick<ScrollViewProps, 'stickyHeaderIndices'>; child?: ViewStyle }

/** Keeps the first child of a scroll view in sight: some of it is for that view, some for the child. */
export const pinFirst = (isPinned: boolean): Pin => ({
  // With no list at all the other children would be drawn anew.
  scroller: { stickyHeaderIndices: isPinned ? [0] : [] },
})
