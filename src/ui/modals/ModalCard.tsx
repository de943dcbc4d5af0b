import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacingVariables } from '../theme/variables'
import { FadingScroll } from './FadingScroll'
import { ModalFrame, type ModalFrameProps } from './ModalFrame'

type Props = Omit<ModalFrameProps, 'frameStyle'> & {
  /** Below the rest, and always in sight. */
  buttons: ReactNode
}

/** A dialog that tells something, with its answers. */
export const ModalCard = ({ buttons, children, ...props }: Props) => (
  <ModalFrame {...props} frameStyle={styles.card}>
    <FadingScroll contentContainerStyle={styles.content}>{children}</FadingScroll>
    <View style={styles.footer}>{buttons}</View>
  </ModalFrame>
)

const styles = StyleSheet.create({
  card: { width: 400, minHeight: 250 },
  content: {
    // A short message stands in the middle of the room that it leaves.
    flexGrow: 1,
    justifyContent: 'center',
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
