import { Header, type StackHeaderProps } from '@react-navigation/stack'
import type { LinearGradientProps } from 'expo-linear-gradient'
import { View } from 'react-native'
import { useTheme } from '../theme/useTheme'

export type CustomHeaderLook = {
  gradient?: Pick<LinearGradientProps, 'start' | 'end' | 'colors'>
  backgroundColor?: string
  resetIosStatusBar?: boolean
}

export function CustomHeader({ backgroundColor, ...props }: StackHeaderProps & CustomHeaderLook) {
  const { colors } = useTheme()
  return (
    <View style={{ backgroundColor: backgroundColor ?? colors.primary }}>
      <Header {...props} />
    </View>
  )
}
