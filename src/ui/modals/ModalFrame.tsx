import { useState, type ReactNode } from 'react'
import {
  AccessibilityInfo,
  Modal,
  StyleSheet,
  View,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import { useTheme } from '../theme/useTheme'
import { spacingVariables } from '../theme/variables'
import { useTurn, type Turn } from './useTurn'

export type ModalFrameProps = Omit<ViewProps, 'style'> & {
  isVisible?: boolean
  /** Of dialogs over the whole app: how pressing they are. Two never lie over each other. */
  turn?: Turn
  /** What screen readers say when it opens. */
  name?: string
  backdropColor?: string
  layerTestID?: string
  frameStyle?: StyleProp<ViewStyle>
  frameTestID?: string
  /** The phone's back button, or the Escape key; without it they do nothing. */
  onBack?: () => void
  onPressBeside?: () => void
}

/**
 * A frame in the middle of the dimmed screen. Further properties are the backdrop's. What it holds is
 * built anew after a more pressing dialog, so its state belongs to whoever shows it.
 */
export function ModalFrame({
  isVisible = false,
  turn = 'screen',
  name,
  backdropColor = 'rgba(0, 0, 0, 0.5)',
  layerTestID,
  frameStyle,
  frameTestID,
  onBack,
  onPressBeside,
  children,
  ...backdrop
}: ModalFrameProps) {
  const { colors, roundness } = useTheme()
  const isShown = useTurn(turn, isVisible)
  const content = useLastShown(children, isVisible)

  return (
    <Modal
      visible={isShown}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBack}
      aria-label={name}
      testID={layerTestID}
      // Phones don't know the name of a dialog.
      onShow={() => AccessibilityInfo.announceForAccessibility(name ?? '')}
    >
      <View
        {...(onPressBeside && pressBeside(onPressBeside))}
        {...backdrop}
        // While it fades out, its buttons would answer a second press.
        pointerEvents={isShown ? 'auto' : 'none'}
        style={[styles.backdrop, { backgroundColor: backdropColor }]}
      >
        <View
          testID={frameTestID}
          style={[
            styles.frame,
            { backgroundColor: colors.background, borderRadius: roundness },
            frameStyle,
          ]}
        >
          {content}
        </View>
      </View>
    </Modal>
  )
}

const pressBeside = (onPress: () => void): ViewProps => ({
  onStartShouldSetResponder: ({ target, currentTarget }) => target === currentTarget,
  onResponderRelease: onPress,
})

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
  frame: { maxWidth: '100%', flexShrink: 1, overflow: 'hidden' },
})
