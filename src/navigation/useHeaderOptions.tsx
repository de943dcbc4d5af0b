import type { StackNavigationOptions } from '@react-navigation/stack'
import { CustomIconTypes } from '../ui/icons/CustomIconTypes'
import { IconButton } from '../ui/icons/IconButton'
import { useTheme } from '../ui/theme/useTheme'
import { spacingVariables } from '../ui/theme/variables'
import { typography } from '../ui/typography'
import { MenuButton } from './MenuButton'

/** The app's header: the title in the middle, at the left the way back or else the menu. */
export function useHeaderOptions(): StackNavigationOptions {
  const { colors } = useTheme()

  return {
    headerMode: 'float',
    headerTitleAlign: 'center',
    headerTitleStyle: typography().h6,
    headerTintColor: colors.headerTextColor,
    headerStyle: { backgroundColor: colors.primary },
    headerLeft: ({ canGoBack, onPress }) =>
      canGoBack ? (
        <IconButton
          iconName={CustomIconTypes.chevronLeft}
          defaultColor={colors.headerTextColor}
          iconStyle={{ margin: spacingVariables.hs1 }}
          accessibilityLabel="Back button"
          onPress={onPress}
        />
      ) : (
        <MenuButton />
      ),
  }
}
