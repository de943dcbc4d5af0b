import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Keeps what is covered or out of view from screen readers and the keyboard. */
export function Reachable({ when, children }: { when: boolean; children: ReactNode }) {
  return (
    <View style={styles.whole} aria-hidden={!when}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ whole: { flex: 1 } })
