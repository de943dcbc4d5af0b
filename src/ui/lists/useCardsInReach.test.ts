import { act, renderHook } from '@testing-library/react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useCardsInReach } from './useCardsInReach'

const frame = { width: 400, height: 400 }

test.each([
  ['row', 'x', 'width'],
  ['page', 'y', 'height'],
])('a %s gets more cards each time the player comes near its end', (_, axis, dimension) => {
  const { result } = renderHook(() => useCardsInReach(10))
  const countAt = (offset: number, size: number) => {
    const nativeEvent = {
      contentOffset: { x: 0, y: 0, [axis]: offset },
      contentSize: { ...frame, [dimension]: size },
      layoutMeasurement: frame,
    }
    act(() =>
      result.current.scroller.onScroll({ nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>),
    )
    return result.current.count
  }

  expect(countAt(1000, 6000)).toBe(10)
  expect(countAt(5000, 6000)).toBe(20)
  // The next cards haven't rendered yet.
  expect(countAt(5100, 6000)).toBe(20)
  expect(countAt(11_000, 12_000)).toBe(30)
})
