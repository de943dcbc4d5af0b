import { useRef } from 'react'
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native'

type SectionKey = number | string

/** Scrolls to the sections of a page. Takes their keys from top to bottom. */
export function useScrollToSection(keys: readonly SectionKey[]) {
  const scrollView = useRef<ScrollViewInstance>(null)
  // Stores heights instead of positions, since browsers don't report when a section moves.
  const heights = useRef(new Map<SectionKey, number>())
  const target = useRef<SectionKey>(undefined)

  /** Does nothing until all sections are laid out: the position may still be out of reach. */
  const scrollToTarget = () => {
    const index = keys.findIndex((key) => key === target.current)
    const knownHeights = keys.flatMap((key) => heights.current.get(key) ?? [])
    if (index < 0 || knownHeights.length < keys.length) return
    target.current = undefined
    const y = knownHeights.slice(0, index).reduce((sum, height) => sum + height, 0)
    scrollView.current?.scrollTo({ y, animated: true })
  }

  return {
    scrollView,
    createLayoutHandler: (key: SectionKey) => (event: LayoutChangeEvent) => {
      heights.current.set(key, event.nativeEvent.layout.height)
      scrollToTarget()
    },
    /** Brings a section to the top. */
    scrollTo: (key: SectionKey) => {
      target.current = key
      scrollToTarget()
    },
  }
}
