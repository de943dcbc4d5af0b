import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import { CustomIconTypes } from '../icons/CustomIconTypes'
import { partLabels } from '../partLabels'
import { HeaderButton, type TestLabels } from './HeaderButton'

export const MenuButton = (labels: TestLabels) => (
  <HeaderButton
    name="Menu"
    testID={labels.testID ?? labels.accessibilityLabel}
    icon={CustomIconTypes.menu}
    iconTestID={partLabels(labels, 'menuButton icon').testID}
    onPress={NavigationUtil.toggleDrawer}
  />
)
