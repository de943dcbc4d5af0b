import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { useTheme } from '../../ui/theme/useTheme'

export function TabBarComponent(props: BottomTabBarProps) {
  const { colors } = useTheme()
  return <BottomTabBar {...props} style={{ backgroundColor: colors.background }} />
}
