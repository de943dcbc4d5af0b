import { useRef } from 'react'
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native'

type Part = number | string

/** Scrolls to the parts of a page, which stand below each other. */
export function useScrollToPart() {
  const view = useRef<ScrollViewInstance>(null)
  // Browsers don't tell when a part is moved by those above it, only when it changes its size.
  const heights = useRef(new Map<Part, number>())

  return {
    view,
    measure: (part: Part) => (event: LayoutChangeEvent) =>
      void heights.current.set(part, event.nativeEvent.layout.height),
    /** Tells what stands above the part that is to come to the top. */
    scrollPast: (parts: readonly Part[]) => {
      const y = parts.reduce<number>((sum, part) => sum + (heights.current.get(part) ?? 0), 0)
      view.current?.scrollTo({ y, animated: true })
    },
  }
}
