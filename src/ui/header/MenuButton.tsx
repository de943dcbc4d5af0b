import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import { CustomIconTypes } from '../icons/CustomIconTypes'
import { HeaderButton } from './HeaderButton'

type Props = { accessibilityLabel?: string; testID?: string }

/** Opens and closes the side menu. */
export function MenuButton({ accessibilityLabel = 'Menu', testID }: Props) {
  return (
    <HeaderButton
      icon={CustomIconTypes.menu}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onPress={NavigationUtil.toggleDrawer}
    />
  )
}
