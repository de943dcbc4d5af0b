import { StatusBar } from 'react-native'

/** The phone's own line at the top. What a screen draws there shows behind it. */
export const statusBar = {
  setStyle: (style: 'light-content' | 'dark-content') => StatusBar.setBarStyle(style),
}
