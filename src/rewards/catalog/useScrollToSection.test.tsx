import { renderHook } from '@testing-library/react'
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native'
import { useScrollToSection } from './useScrollToSection'

test('scrolling to a section waits until the whole page has been laid out', () => {
  const { current: page } = renderHook(() => useScrollToSection(['head', 1, 2, 3])).result
  const scrollTo = jest.fn()
  page.scrollView.current = { scrollTo } as unknown as ScrollViewInstance
  const layOut = (key: number | string, height: number) =>
    page.createLayoutHandler(key)({ nativeEvent: { layout: { height } } } as LayoutChangeEvent)

  layOut('head', 40)
  layOut(1, 300)
  page.scrollTo(2)
  layOut(2, 200)
  expect(scrollTo).not.toHaveBeenCalled()
  layOut(3, 500)
  layOut(1, 310)
  expect(scrollTo.mock.calls).toEqual([[{ y: 340, animated: true }]])
  page.scrollTo(3)
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 550, animated: true })
})
