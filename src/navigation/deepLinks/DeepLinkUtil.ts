import { NeoGamesSDK } from '../../core/sdk/NeoGamesSDK'
import { WidgetName } from '../../core/sdk/WidgetName'
import {
  findByKey,
  findLink,
  readRoute,
  splitLink,
  type DeepLinkRoute,
  type LinkTable,
} from '../../foundation/navigation/links'
import { NavigationUtil as routes } from '../../foundation/navigation/routeBuilders'

const to = (route: string, params?: object) => () => (params ? { route, params } : { route })
const toMenuPage = (screen: string, more?: object) =>
  to('Drawer', { initial: false, screen, ...more })

const forSignedIn = { isLoggedInRequired: true }

const rewardPage = (rewardId?: string) => ({
  route: 'Home',
  params: {
    screen: 'HomeRewardDetailScreen',
    initial: true,
    // The route holds a navigator, whose screen of the same name reads the identifier.
    params: { screen: 'HomeRewardDetailScreen', params: { rewardId } },
  },
})
const drawingPage = (promotionId?: string) => ({
  route: 'HomeDrawDetailScreen',
  params: { initial: false, screen: 'HomeDrawDetailScreen', params: { promotionId } },
})

/** What every link leads to, wherever it comes from. */
const sharedScreens: LinkTable = {
  KelvaneWebViewScreen: to('Kelvane'),
  ZandorWebViewScreen: to('Zandor'),
  KenoDrawingsScreen: to('KenoDrawings'),
  OstrelWebViewScreen: to('Ostrel'),
  BrantleWebViewScreen: to('Brantle'),
  TrevinWebViewScreen: to('Trevin'),
  QuarvinWebViewScreen: to('Quarvin'),
  FastPlayWebViewScreen: to('Fast-Play'),
  QuilletWebViewScreen: to('Quillet'),
  RewardDetailsScreen: rewardPage,
  PromotionDetailScreen: drawingPage,
  EarnActivityDetailScreen: (activityId) => ({
    route: 'HomeActivityDetailScreen',
    params: { activityId },
  }),
  BuyScreen: to('BuyGames'),
  WhereToPlay: toMenuPage('Retailers'),
  TicketChecker: to('ScanTicketScreen'),
  ScanTicket: to('ScanTicket', forSignedIn),
  ManualTicketEntry: to('TicketEntry'),
  NotificationPreferences: to('Drawer', { screen: 'Preferences' }),
  ScratchOffs: toMenuPage('InstantGames'),
  WinningNumbers: toMenuPage('WinningNumbers'),
  FenroRewardsWinners: to('HomePastRewardsScreen'),
  PlayResponsibly: toMenuPage('PlayResponsibly'),
  Rules: toMenuPage('Rules'),
  Fastplay: toMenuPage('FastPlay'),
  MyAccount: to('HomeProfile', forSignedIn),
  OnlinePlayHistory: toMenuPage('TransactionsHistory', forSignedIn),
  History: toMenuPage('History', forSignedIn),
  Invite: to('EarnInviteScreen', forSignedIn),
  DepositLimit: to('HomeDepositLimit', forSignedIn),
}

/** Of the buttons of advertisements. */
const legacyScreens: LinkTable = {
  ...sharedScreens,
  RewardDetailScreen: (rewardId) => ({
    route: 'HomeRewardDetailScreen',
    params: { initial: false, screen: 'HomeRewardDetailScreen', params: { rewardId } },
  }),
  HomeDrawDetailScreen: drawingPage,
}

const accountScreen = (screen: string) => (rewardId?: string) => {
  const { route, params } = routes.getTabScreen('ProfileScreenTab', screen, { rewardId })
  return { route, params: { ...params, ...forSignedIn } }
}

/** Of push messages and the app's shortcuts. */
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
  ShoppingCartWebViewScreen: to('CartScreenTab'),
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

const legacyScreenMap = (key: string, id?: string) => findLink(legacyScreens, key, id)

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

  /** For the button of an advertisement, which may also spell its route out as JSON. */
  convertUrlToRoute: (link?: string | null): DeepLinkRoute | undefined => {
    const { key, id } = splitLink(link ?? '')
    return readRoute(link ?? '') ?? (key ? legacyScreenMap(key, id) : undefined)
  },

  /** For a push message or a shortcut. */
  convertLinkToRoute: async (link?: string | null): Promise<DeepLinkRoute | undefined> => {
    const { key, id } = splitLink(link ?? '')
    return key ? XPScreenMap(key, id) : undefined
  },
}
