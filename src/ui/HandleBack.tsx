import { useEffect, useEffectEvent, type ReactNode } from 'react'
import { onBackButton } from '../platform/device/backButton'

type Props = {
  /** Answers `true` when it has dealt with the press; else the app goes back as usual. */
  onBack: (event: { isBackBtn: true }) => boolean | null | undefined
  /** The screen's navigation. */
  navigation: {
    isFocused: () => boolean
    addListener: (event: 'focus' | 'blur', listener: () => void) => () => void
  }
  children?: ReactNode
}

/** Hands the phone's back button to a screen while it is the one in front. */
export function HandleBack({ onBack, navigation, children }: Props) {
  const goBack = useEffectEvent(() => onBack({ isBackBtn: true }))

  useEffect(() => {
    let stopListening = () => {}
    const blur = () => {
      stopListening()
      stopListening = () => {}
    }
    const focus = () => {
      blur()
      stopListening = onBackButton(() => goBack())
    }

    // The screen may have been in front for a while.
    if (navigation.isFocused()) focus()
    const subscriptions = [
      navigation.addListener('focus', focus),
      navigation.addListener('blur', blur),
    ]
    return () => {
      subscriptions.forEach((unsubscribe) => unsubscribe())
      blur()
    }
  }, [navigation])

  return children
}
