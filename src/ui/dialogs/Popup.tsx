import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { FadingScroll } from '../modals/FadingScroll'
import { ModalFrame } from '../modals/ModalFrame'

type Props = {
  isVisible?: boolean
  /** The phone's back button. What else closes it is among the children. */
  onClose?: () => void
  children?: ReactNode
  accessibilityLabel?: string
}

/** A frame over the dimmed screen, for a dialog of the caller's own. */
export function Popup({ isVisible, onClose, children, accessibilityLabel: label }: Props) {
  const layer = label && `${label}, modal`
  return (
    <ModalFrame
      isVisible={isVisible}
      name={layer}
      layerTestID={layer}
      testID={label && `${label} parent, view`}
      frameTestID={label && `${label}, view`}
      frameStyle={styles.frame}
      onBack={onClose}
    >
      <FadingScroll contentContainerStyle={styles.content}>{children}</FadingScroll>
    </ModalFrame>
  )
}

const styles = StyleSheet.create({
  frame: { width: 320, minHeight: 185 },
  content: { flexGrow: 1 },
})
