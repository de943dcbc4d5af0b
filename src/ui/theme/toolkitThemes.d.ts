// Imported by its own path, since the toolkit's index would load all of its components.
declare module 'react-native-paper/lib/module/styles/themes' {
  export { MD2LightTheme, MD3LightTheme } from 'react-native-paper'
}
