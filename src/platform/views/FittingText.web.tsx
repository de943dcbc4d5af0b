import { useLayoutEffect, useRef } from 'react'
import { StyleSheet, Text, useWindowDimensions, type TextInstance } from 'react-native'

export const FittingText: (typeof import('./FittingText'))['FittingText'] = (props) => {
  const text = useRef<TextInstance>(null)
  const isTightened = useRef(false)
  const { minimumFontScale = 0 } = props
  const { letterSpacing = 0 } = StyleSheet.flatten(props.style) ?? {}
  // The text is fitted again when the window changes.
  useWindowDimensions()

  useLayoutEffect(() => {
    const line = text.current as unknown as HTMLElement

    const fit = () => {
      // Each change of a style costs a layout of the whole page, so most texts get none.
      if (isTightened.current) {
        line.style.zoom = ''
        line.style.letterSpacing = `${letterSpacing}px`
      }
      const words = document.createRange()
      words.selectNodeContents(line)
      const room = line.getBoundingClientRect().width
      // A tenth of a pixel too much already costs letters.
      const width = () => words.getBoundingClientRect().width - 0.05
      isTightened.current = width() > room
      // One tab's label in smaller letters than the others' looks like a mistake: closer ones don't.
      if (isTightened.current) line.style.letterSpacing = '-0.02em'
      // Letters don't shrink quite evenly.
      if (width() > room) line.style.zoom = String(Math.max(minimumFontScale, (room - 1) / width()))
    }

    // After the page's own layout a look at a width costs nothing. Under another page there is none.
    const observer = new ResizeObserver(() => {
      if (!line.offsetWidth) return
      observer.disconnect()
      fit()
    })
    observer.observe(line)
    return () => observer.disconnect()
  })

  return <Text maxFontSizeMultiplier={1} {...props} ref={text} numberOfLines={1} />
}
