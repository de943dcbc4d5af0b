import { View } from 'react-native'

// Browsers recognise gestures by themselves.
export const GestureRoot: (typeof import('./GestureRoot'))['GestureRoot'] = ({
  children,
  style,
}) => <View style={style}>{children}</View>
