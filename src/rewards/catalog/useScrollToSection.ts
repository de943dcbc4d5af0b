import { useRef } from 'react'
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native'

type Key = number | string

/** Scrolls to the sections of a page. Takes their keys from top to bottom. */
export function useScrollToSection(keys: readonly Key[]) {
  const view = useRef<ScrollViewInstance>(null)
  // Stores heights instead of positions, since browsers don't report when a section moves.
  const heights = useRef(new Map<Key, number>())
  const target = useRef<Key>(undefined)

  /** Waits until all sections are laid out. Before that, the position may be out of reach. */
  const scroll = () => {
    const index = keys.findIndex((key) => key === target.current)
    const knownHeights = keys.flatMap((key) => heights.current.get(key) ?? [])
    if (index < 0 || knownHeights.length < keys.length) return
    target.current = undefined
    const y = knownHeights.slice(0, index).reduce((sum, height) => sum + height, 0)
    view.current?.scrollTo({ y, animated: true })
  }

  return {
    view,
    measure: (key: Key) => (event: LayoutChangeEvent) => {
      heights.current.set(key, event.nativeEvent.layout.height)
      scroll()
    },
    /** Brings a section to the top. */
    scrollTo: (key: Key) => {
      target.current = key
      scroll()
    },
  }
}
