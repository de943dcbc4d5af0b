import { useNavigation, useRoute } from '@react-navigation/native'
import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import { CustomIconTypes } from '../icons/CustomIconTypes'
import { leavePage } from '../leavePage'
import { HeaderButton } from './HeaderButton'

export type BackButtonProps = {
  closeIconIsLeft?: boolean
  /** Opens `resetDefaultRoute` instead of going back. */
  resetBackButtonRoute?: boolean
  resetDefaultRoute?: string
  resetRouteParams?: object
  /** Ignores the screen's own back handler. */
  skipBackButton?: boolean
}

/** The parameters of the route "Home" that lead to the home screen. */
const homeScreenParams = {
  screen: 'Tabs',
  initial: true,
  params: { screen: 'HomeTab', initial: true, params: { screen: 'HomeScreen' } },
}

export function BackButton({ closeIconIsLeft, ...target }: BackButtonProps) {
  const navigation = useNavigation()
  const params = useRoute().params as { onBackBtnPress?: () => void } | undefined

  const goBack = () => {
    if (params?.onBackBtnPress && !target.skipBackButton) return params.onBackBtnPress()
    if (target.resetBackButtonRoute) {
      const { resetDefaultRoute = 'Home', resetRouteParams = homeScreenParams } = target
      return NavigationUtil.navigate(resetDefaultRoute, resetRouteParams)
    }
    if (navigation.canGoBack()) return navigation.goBack()
    NavigationUtil.navigate('Home', homeScreenParams)
  }

  return (
    <HeaderButton
      icon={closeIconIsLeft ? CustomIconTypes.close : CustomIconTypes.chevronLeft}
      name="Back button"
      onPress={() => leavePage(goBack)}
    />
  )
}
