import type { ViewStyle } from 'react-native'

export const snapInset: (typeof import('./snapInset'))['snapInset'] = (inset) =>
  ({ scrollPaddingLeft: inset }) as ViewStyle
