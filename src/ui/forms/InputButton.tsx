import type { ComponentProps, ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

type Props = Pick<ComponentProps<typeof Pressable>, 'ref'> & {
  /** The input, which only shows. */
  children: ReactNode
  /** What can be read there. */
  says: (string | undefined)[]
  disabled?: boolean
  testID?: string
  onPress: () => void
}

/** An input that is filled by a press instead of by typing. */
export const InputButton = ({ ref, children, says, disabled, testID, onPress }: Props) => (
  <View style={styles.whole}>
    <View {...outOfReach}>{children}</View>
    <Pressable
      ref={ref}
      role="button"
      accessibilityLabel={says.filter(Boolean).join(', ')}
      testID={testID}
      disabled={disabled}
      style={StyleSheet.absoluteFill}
      onPress={onPress}
    />
  </View>
)

/** Screen readers and the keyboard find the button alone; browsers need the second for it. */
const outOfReach = { 'aria-hidden': true, inert: true }

const styles = StyleSheet.create({ whole: { width: '100%' } })
