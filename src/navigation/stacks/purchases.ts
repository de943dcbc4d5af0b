import { closeHeader } from '../../ui/header/headerKinds'
import { stackOf } from '../stackOf'
import { ModalTransitionPreset } from './ModalTransitionPreset'
import { headers } from './webPage'

/** Sells one game; the opener names it. */
export const loadGame = {
  screen: 'NeoWidgetScreen',
  title: 'Buy',
  params: { widgetName: 'loadGame', isPublic: true },
} as const

/** The cart, for a page that can be left again. */
export const shoppingCart = {
  screen: 'NeoWidgetScreen',
  title: 'Shopping Cart',
  params: { widgetName: 'showShoppingCart', title: 'Shopping Cart', goBack: true, isPublic: true },
} as const

/** A draw game's page, and what sells it. */
export const DrawGameStackNavigator = stackOf(closeHeader, ({ route }) => ({
  DrawGameDetailScreen: {
    screen: 'DrawGameDetailScreen',
    title: (route?.params as { params?: { title?: string } } | undefined)?.params?.title,
    params: { isLogout: true, headers, showNavigation: false },
  },
  BuyGameScreen: loadGame,
}))

/** What the iLottery vendor has to say after a sign-in. */
export const NeoPopupMessageStack = stackOf(
  () => ({ ...closeHeader(), ...ModalTransitionPreset }),
  {
    NeoPopupMessageScreen: {
      screen: 'NeoWidgetScreen',
      params: {
        showNavigation: false,
        widgetName: 'IsPostLoginPopupRequired',
        isPublic: false,
        title: '',
      },
    },
  },
)
