import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import { CustomIconTypes } from '../icons/CustomIconTypes'
import { HeaderButton } from './HeaderButton'

/** The cart. */
export function HeaderRightButtons({ accessibilityLabel = '' }: { accessibilityLabel?: string }) {
  return (
    <HeaderButton
      icon={CustomIconTypes.qvCart}
      accessibilityLabel={`${accessibilityLabel} opacity, item`}
      onPress={() => NavigationUtil.navigate('MainCartScreen')}
    />
  )
}
