import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import { CustomIconTypes } from '../icons/CustomIconTypes'
import { partLabels } from '../partLabels'
import { HeaderButton, type Labels } from './HeaderButton'

/** Opens and closes the side menu. */
export const MenuButton = (labels: Labels) => (
  <HeaderButton
    {...labels}
    icon={CustomIconTypes.menu}
    iconLabels={partLabels(labels, 'menuButton icon')}
    onPress={NavigationUtil.toggleDrawer}
  />
)
