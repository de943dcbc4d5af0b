import type { ParamListBase } from '@react-navigation/native'
import type { StackScreenProps } from '@react-navigation/stack'

/** The props of a screen that is registered under several routes, and opens others. */
export type ScreenProps<Params extends object> = StackScreenProps<
  ParamListBase & { Screen: Params | undefined },
  'Screen'
>
