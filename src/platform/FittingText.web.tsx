import { useLayoutEffect, useRef } from 'react'
import { Text, useWindowDimensions, type TextInstance } from 'react-native'

export const FittingText: (typeof import('./FittingText'))['FittingText'] = (props) => {
  const text = useRef<TextInstance>(null)
  // Fits it again when the window changes.
  useWindowDimensions()

  useLayoutEffect(() => {
    const line = text.current as unknown as HTMLElement
    line.style.zoom = ''
    if (line.scrollWidth > line.clientWidth) {
      // One less: the browser rounds both.
      line.style.zoom = String((line.clientWidth - 1) / line.scrollWidth)
    }
  })

  return <Text maxFontSizeMultiplier={1} {...props} ref={text} numberOfLines={1} />
}
