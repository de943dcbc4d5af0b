import { useRef } from 'react'
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native'

type Part = number | string

/** Scrolls to the parts of a page, which stand below each other in this order. */
export function useScrollToPart(parts: readonly Part[]) {
  const view = useRef<ScrollViewInstance>(null)
  // Browsers don't tell when a part is moved by those above it, only when it changes its size.
  const heights = useRef(new Map<Part, number>())
  const sought = useRef<Part>(undefined)

  /** Until all parts are drawn, nobody knows the place, and the page may end above it. */
  const scroll = () => {
    const place = parts.findIndex((part) => part === sought.current)
    const known = parts.flatMap((part) => heights.current.get(part) ?? [])
    if (place < 0 || known.length < parts.length) return
    sought.current = undefined
    const y = known.slice(0, place).reduce((sum, height) => sum + height, 0)
    view.current?.scrollTo({ y, animated: true })
  }

  return {
    view,
    measure: (part: Part) => (event: LayoutChangeEvent) => {
      heights.current.set(part, event.nativeEvent.layout.height)
      scroll()
    },
    /** Brings a part to the top. */
    scrollTo: (part: Part) => {
      sought.current = part
      scroll()
    },
  }
}
