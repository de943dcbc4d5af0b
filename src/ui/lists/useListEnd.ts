import { useRef } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/**
 * Tells that a list of so many rows has come near its end, once for each height of its content.
 * `threshold` says how near, in heights of the list. The list's own `onEndReached` misses it in
 * browsers where the rows don't fill the screen.
 */
export function useListEnd(rows: number, threshold: number, onEnd?: () => void) {
  const seen = useRef({ frame: 0, content: 0, scrolled: 0, drawn: 0, told: 0 })

  const look = (changes: Partial<typeof seen.current>) => {
    const { frame, content, scrolled, drawn, told } = Object.assign(seen.current, changes)
    const isNear = frame > 0 && content - scrolled - frame <= threshold * frame
    // Rows are drawn bit by bit: until the last one is there, the list only seems to end.
    const isAtEnd = isNear && rows > 0 && drawn === rows
    seen.current.told = isAtEnd ? content : 0
    if (isAtEnd && told !== content) onEnd?.()
  }

  return {
    /** For a view around the list: in the list itself, the placeholder would tell its size, too. */
    onFrameLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      look({ frame: nativeEvent.layout.height }),
    onLastRowDrawn: () => look({ drawn: rows }),
    ofList: {
      onContentSizeChange: (_: number, content: number) => look({ content }),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        look({ scrolled: nativeEvent.contentOffset.y }),
    },
  }
}
