import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { onBackButton } from '../../platform/device/backButton'

type Props = ViewProps & {
  /** The back button closes the sheet; only the next press leaves the page below. */
  onBack: () => void
}

/** What lies over a page until the player has made his choice. */
export function Sheet({ onBack, ...props }: Props) {
  const close = useEffectEvent(() => {
    onBack()
    return true
  })
  useEffect(() => onBackButton(() => close()), [])

  return <View {...props} accessibilityViewIsModal style={StyleSheet.absoluteFill} />
}
