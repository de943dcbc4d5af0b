import type { ReactNode } from 'react'
import { KeyboardProvider as Provider } from 'react-native-keyboard-controller'

/** Tells the scroll views below it where the on-screen keyboard is. */
export const KeyboardProvider = ({ children }: { children: ReactNode }) => (
  <Provider>{children}</Provider>
)
