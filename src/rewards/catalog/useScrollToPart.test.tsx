import { renderHook } from '@testing-library/react'
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native'
import { useScrollToPart } from './useScrollToPart'

test('scrolling to a part waits until the whole page has been laid out', () => {
  const { current: page } = renderHook(() => useScrollToPart(['head', 1, 2, 3])).result
  const scrollTo = jest.fn()
  page.view.current = { scrollTo } as unknown as ScrollViewInstance
  const draw = (part: number | string, height: number) =>
    page.measure(part)({ nativeEvent: { layout: { height } } } as LayoutChangeEvent)

  draw('head', 40)
  draw(1, 300)
  page.scrollTo(2)
  draw(2, 200)
  expect(scrollTo).not.toHaveBeenCalled()
  draw(3, 500)
  draw(1, 310)
  expect(scrollTo.mock.calls).toEqual([[{ y: 340, animated: true }]])
  page.scrollTo(3)
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 550, animated: true })
})
