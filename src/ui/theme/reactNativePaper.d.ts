// These modules are imported by their own paths: the package's index loads all of its components.
declare module 'react-native-paper/lib/module/styles/themes' {
  export { MD2LightTheme, MD3LightTheme } from 'react-native-paper'
}

declare module 'react-native-paper/lib/module/styles/shadow' {
  import type { ViewStyle } from 'react-native'
  export default function shadow(elevation: number, isV3: boolean): ViewStyle
}
