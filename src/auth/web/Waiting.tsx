import { StyleSheet, View } from 'react-native'
import { AnimatedLoading } from '../../ui/AnimatedLoading'

export const Waiting = () => (
  <View style={styles.whole}>
    <AnimatedLoading />
  </View>
)

const styles = StyleSheet.create({ whole: { flex: 1, justifyContent: 'center' } })
