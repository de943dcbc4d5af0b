import { useState, type ReactNode } from 'react'
import {
  AccessibilityInfo,
  Modal,
  ScrollView,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native'
import { useTheme } from '../theme/useTheme'
import { spacingVariables } from '../theme/variables'

type Props = Omit<ViewProps, 'style'> & {
  isVisible?: boolean
  /** What screen readers say when it opens. */
  name: string
  backdropColor: string
  /** Below the rest, and always in sight. */
  buttons: ReactNode
  /** The phone's back button, or the Escape key; without it they do nothing. */
  onBack?: () => void
}

/** A card in the middle of the dimmed screen. */
export function ModalCard(props: Props) {
  const { isVisible = false, name, backdropColor, buttons, onBack, children, ...rest } = props
  const { colors, roundness } = useTheme()
  const content = useLastShown(children, isVisible)
  const footer = useLastShown(buttons, isVisible)

  return (
    <Modal
      visible={isVisible}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBack}
      aria-label={name}
      // Phones don't know the name of a dialog.
      onShow={() => AccessibilityInfo.announceForAccessibility(name)}
    >
      <View {...rest} style={[styles.backdrop, { backgroundColor: backdropColor }]}>
        <View
          style={[styles.card, { backgroundColor: colors.background, borderRadius: roundness }]}
        >
          <ScrollView contentContainerStyle={styles.content}>{content}</ScrollView>
          <View style={styles.footer}>{footer}</View>
        </View>
      </View>
    </Modal>
  )
}

/** While a dialog fades out, its caller may have forgotten already what it said. */
function useLastShown(shown: ReactNode, isVisible: boolean) {
  const [last, setLast] = useState(shown)
  if (isVisible && last !== shown) setLast(shown)
  return isVisible ? shown : last
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacingVariables.hs2,
  },
  card: { width: '100%', maxWidth: 400, minHeight: 250, flexShrink: 1 },
  content: {
    gap: spacingVariables.vs2,
    paddingTop: spacingVariables.vs3,
    paddingHorizontal: spacingVariables.hs2,
  },
  footer: {
    paddingTop: spacingVariables.vs2,
    paddingBottom: spacingVariables.vs3,
    paddingHorizontal: spacingVariables.hs2,
  },
})
