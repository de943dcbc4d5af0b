import { NavigationUtil } from '../foundation/navigation/NavigationUtil'
import { CustomIconTypes } from '../ui/icons/CustomIconTypes'
import { IconButton } from '../ui/icons/IconButton'
import { useTheme } from '../ui/theme/useTheme'
import { spacingVariables } from '../ui/theme/variables'

/** Opens and closes the side menu. */
export function MenuButton({ accessibilityLabel = 'Menu' }: { accessibilityLabel?: string }) {
  const { colors } = useTheme()

  return (
    <IconButton
      iconName={CustomIconTypes.qvMenu}
      defaultColor={colors.headerTextColor}
      iconStyle={{ margin: spacingVariables.hs1 }}
      accessibilityLabel={accessibilityLabel}
      onPress={NavigationUtil.toggleDrawer}
    />
  )
}
