import { useEffect, useRef, type ComponentRef, type ReactNode } from 'react'
import { AccessibilityInfo, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { FadingScroll } from '../../ui/modals/FadingScroll'
import { useTheme } from '../../ui/theme/useTheme'
import { spacingVariables } from '../../ui/theme/variables'

type Props = {
  /** What screen readers say when it opens. */
  name: string
  testID?: string
  layerTestID?: string
  scrollTestID?: string
  /** Stay in sight above and below what scrolls. */
  title?: ReactNode
  buttons?: ReactNode
  children: ReactNode
  /** Lies between this dialog and what it covers. */
  backdropColor?: string
  /** Whatever else is to be seen around the dialog. */
  behind?: ReactNode
  /** Android draws the bar even while nobody scrolls. */
  keepsScrollBar?: boolean
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
}

/** One dialog in the window of those about a ticket. */
export function DialogCard({ name, title, buttons, children, ...props }: Props) {
  const { colors, roundness } = useTheme()
  const card = useRef<ComponentRef<typeof View>>(null)

  useEffect(() => {
    // Browsers tell only of what has the focus.
    card.current?.focus()
    AccessibilityInfo.announceForAccessibility(name)
  }, [name])

  return (
    <View
      testID={props.layerTestID}
      // Presses beside it are the window's, unless something else is covered.
      pointerEvents={props.backdropColor ? 'auto' : 'box-none'}
      style={[styles.layer, { backgroundColor: props.backdropColor }]}
    >
      {props.behind}
      <View
        ref={card}
        tabIndex={-1}
        role="dialog"
        aria-modal
        aria-label={name}
        testID={props.testID}
        style={[
          styles.card,
          { backgroundColor: colors.background, borderRadius: roundness },
          props.style,
        ]}
      >
        {title}
        <FadingScroll
          testID={props.scrollTestID}
          persistentScrollbar={props.keepsScrollBar}
          contentContainerStyle={props.contentStyle}
        >
          {children}
        </FadingScroll>
        {buttons}
      </View>
    </View>
  )
}

const beyond = -spacingVariables.hs2

const styles = StyleSheet.create({
  // The window keeps a margin to the screen's edges.
  layer: {
    position: 'absolute',
    top: beyond,
    right: beyond,
    bottom: beyond,
    left: beyond,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacingVariables.hs3,
  },
  card: {
    width: 400,
    maxWidth: '100%',
    flexShrink: 1,
    overflow: 'hidden',
    // Browsers would frame it for having the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})
