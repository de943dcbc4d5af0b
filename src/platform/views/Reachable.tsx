import { createContext, use, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

type Props = {
  when: boolean
  /** The keyboard begins at its top each time, instead of where it was before. */
  beginsAnew?: boolean
  /** It takes no more height than it needs. */
  isLow?: boolean
  children: ReactNode
}

const IsReachable = createContext(true)

/** Keeps what is covered or out of view from screen readers and the keyboard. */
export function Reachable({ when, isLow, children }: Props) {
  const isReachable = use(IsReachable) && when
  return (
    <View style={!isLow && styles.whole} aria-hidden={!when}>
      <IsReachable value={isReachable}>{children}</IsReachable>
    </View>
  )
}

/** Android's keyboard also finds what is hidden: each button has to keep out of its way. */
export const useTabIndex = () => (use(IsReachable) ? undefined : -1)

const styles = StyleSheet.create({ whole: { flex: 1 } })
