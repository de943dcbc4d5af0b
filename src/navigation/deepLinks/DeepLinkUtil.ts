import { NeoGamesSDK } from '../../core/sdk/NeoGamesSDK'
import { WidgetName } from '../../core/sdk/WidgetName'
import {
  convertUrlToRoute,
  legacyScreenMap,
  sharedScreens,
} from '../../foundation/navigation/appLinks'
import {
  findByKey,
  findLink,
  splitLink,
  type DeepLinkRoute,
  type LinkTable,
} from '../../foundation/navigation/links'
import { NavigationUtil as routes } from '../../foundation/navigation/routeBuilders'

const accountScreen = (screen: string) => (rewardId?: string) => {
  const { route, params } = routes.getTabScreen('ProfileScreenTab', screen, { rewardId })
  return { route, params: { ...params, isLoggedInRequired: true } }
}

/** Where push messages and the app's shortcuts lead. */
const screens: LinkTable = {
  ...sharedScreens,
  RewardDetailScreen: (rewardId) => routes.getRewardTabScreen('RewardDetailScreen', { rewardId }),
  GameDetailsScreen: (gameId) => routes.getInstantGamesScreen('GameDetailsScreen', { gameId }),
  ArcadeDetailScreen: (gameId) => ({
    route: 'Home',
    params: { screen: 'HomeArcadeDetailScreen', initial: true, params: { gameId } },
  }),
  BuyTab: () => routes.getBuyTabScreen('BuyScreen'),
  PlayNow: () => routes.getBuyTabScreen('GameListingScreen'),
  MyAccountWebViewScreen: accountScreen('ProfileScreen'),
  DepositLimitWebViewScreen: accountScreen('DepositLimitWebViewScreen'),
  SendGiftWebViewScreen: accountScreen('SendGiftWebViewScreen'),
  GiftHistoryWebViewScreen: accountScreen('GiftHistoryWebViewScreen'),
  SelfExclusionWebViewScreen: accountScreen('SelfExclusionWebViewScreen'),
  TransactionsHistoryWebViewScreen: accountScreen('TransactionsHistoryWebViewScreen'),
  ShoppingCartWebViewScreen: () => ({ route: 'CartScreenTab' }),
  GamesHistoryWebViewScreen: accountScreen('GamesHistoryWebViewScreen'),
  LossLimitWebViewScreen: accountScreen('LossLimitWebViewScreen'),
}

/** Where the iLottery vendor is set up, its widgets take the place of these pages. */
const widgets: Readonly<Record<string, WidgetName>> = {
  MyAccountWebViewScreen: WidgetName.MY_ACCOUNT,
  DepositLimitWebViewScreen: WidgetName.DEPOSIT_LIMIT,
  SendGiftWebViewScreen: WidgetName.SEND_GIFT,
  GiftHistoryWebViewScreen: WidgetName.GIFT_HISTORY,
  SelfExclusionWebViewScreen: WidgetName.SELF_EXCLUSION,
  TransactionsHistoryWebViewScreen: WidgetName.TRANSACTION_HISTORY,
  ShoppingCartWebViewScreen: WidgetName.SHOPPING_CART,
}

async function XPScreenMap(key: string, id?: string): Promise<DeepLinkRoute | undefined> {
  const widget = findByKey(widgets, key)
  if (!widget || !NeoGamesSDK.isNeoSDKAvailable()) return findLink(screens, key, id)

  await NeoGamesSDK.openWidget(widget)
  return undefined
}

/** Where links from outside the app lead. Nothing is left to open when a widget has opened. */
export const DeepLinkUtil = {
  legacyScreenMap,
  XPScreenMap,
  convertUrlToRoute,

  /** Where the link of a push message or a shortcut leads. */
  convertLinkToRoute: async (link?: string | null): Promise<DeepLinkRoute | undefined> => {
    const { key, id } = splitLink(link ?? '')
    return key ? XPScreenMap(key, id) : undefined
  },
}
