import { NavigationUtil as RouteBuilders } from '../../foundation/navigation/routeBuilders'
import { closeHeader } from '../../ui/header/headerKinds'
import { stackOf } from '../stackOf'

// Pages that open above the tabs, with those that they lead to. A screen gets only the parameters
// that are addressed to it: without any it shows what the store has as selected.

/** The page below can be seen through the edge of what lies above it. */
export const dimmedCloseHeader = () => ({ ...closeHeader(), cardOverlayEnabled: true })

const { getDefaultTitle } = RouteBuilders

export const CartScreenTabStack = stackOf(closeHeader, {
  CartScreenTab: {
    screen: 'NeoWidgetScreen',
    title: 'Shopping Cart',
    params: { widgetName: 'showShoppingCart', isPublic: true },
  },
})

export const HomePromoCodeStack = stackOf(closeHeader, {
  HomePromoCodeScreen: {
    screen: 'PromoCodeScreen',
    title: 'Enter Promo Code',
    params: { isDefaultPromoCodeActivity: false },
  },
})

export const HomeRewardDetailScreenStack = stackOf(closeHeader, {
  HomeRewardDetailScreen: {
    screen: 'RewardDetailScreen',
    options: getDefaultTitle('Redeem Reward'),
  },
})

export const HomeDrawDetailScreenStack = stackOf(dimmedCloseHeader, {
  HomeDrawDetailScreen: {
    screen: 'PromotionDetailScreen',
    options: getDefaultTitle('Drawing Details'),
  },
  DrawWinnersScreen: { screen: 'DrawWinnersScreen', title: 'Winners' },
  DrawPrizesScreen: { screen: 'DrawPrizesScreen', title: 'Prize Details' },
})

export const GameDetailScreenStack = stackOf(dimmedCloseHeader, {
  GameDetailsScreen: {
    screen: 'GameDetailsScreen',
    options: getDefaultTitle('Scratch-Off Details'),
  },
})
