import { StyleSheet } from 'react-native'
import { Dialog, type DialogProps } from './Dialog'

type Props = Pick<DialogProps, 'isVisible' | 'onClose' | 'title' | 'children' | 'buttons'> & {
  accessibilityLabel?: string
}

/** A small dialog. Its buttons don't call `onClose`: only the back button and the Escape key do. */
export function Popup({ accessibilityLabel: label, ...props }: Props) {
  const testIDs = label
    ? { window: `${label}, modal`, backdrop: `${label} parent, view`, card: `${label}, view` }
    : undefined
  return <Dialog {...props} name={testIDs?.window} testIDs={testIDs} style={styles.frame} />
}

const styles = StyleSheet.create({ frame: { width: 320, minHeight: 185 } })
