import { Keyboard, StyleSheet } from 'react-native'
import { ModalFrame, type ModalFrameProps } from '../../ui/modals/ModalFrame'

/**
 * Holds the dialogs about a ticket, which follow and cover each other. They share one window, since
 * iOS opens none while another one is open or closing.
 */
export const DialogWindow = (props: Omit<ModalFrameProps, 'frameStyle' | 'onLayout'>) => (
  <ModalFrame {...props} frameStyle={styles.window} onLayout={() => Keyboard.dismiss()} />
)

const styles = StyleSheet.create({
  window: {
    flex: 1,
    alignSelf: 'stretch',
    borderRadius: 0,
    backgroundColor: 'transparent',
    overflow: 'visible',
    pointerEvents: 'box-none',
  },
})
