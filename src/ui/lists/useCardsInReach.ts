import { startTransition, useRef, useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/**
 * How many cards of a long page or row are drawn: one step, which is a few screens full, and another
 * whenever the player comes near their end. `scroller` is for the scroll view around them.
 */
export function useCardsInReach(step: number) {
  const [count, setCount] = useState(step)
  const lastSize = useRef(0)

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement: frame } = nativeEvent
    const isNearEnd =
      contentSize.height - contentOffset.y < 4 * frame.height &&
      contentSize.width - contentOffset.x < 4 * frame.width
    // Until further cards are there, the content is as large as before.
    const size = contentSize.height + contentSize.width
    if (!isNearEnd || size === lastSize.current) return
    lastSize.current = size
    startTransition(() => setCount((before) => before + step))
  }

  return { count, scroller: { scrollEventThrottle: 32, onScroll } }
}
