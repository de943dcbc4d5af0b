/** A route and what it is opened with, for `navigate`. */
export type RouteDescriptor = { route: string; params: NestedTarget }

/** Parameters of a route that holds a navigator: which of its screens to open, and how. */
export type NestedTarget = {
  screen: string
  /** Whether the target becomes the navigator's first screen, with none of its own beneath. */
  initial?: boolean
  params?: object
}

/** `initial` and `tabInitial`: whether the tabs, and the screen's own tab, have none beneath them. */
const getTabScreen = (
  tab: string,
  screen: string,
  params?: object,
  initial = true,
  tabInitial = false,
): RouteDescriptor => ({
  route: 'Home',
  params: {
    screen: 'Tabs',
    initial,
    params: { screen: tab, initial: tabInitial, params: { screen, params } },
  },
})

const tabScreen =
  (tab: string, firstScreen: string) =>
  (screen = firstScreen, params?: object, initial?: boolean, tabInitial?: boolean) =>
    getTabScreen(tab, screen, params, initial, tabInitial)

const drawerScreen =
  (drawerRoute: string, firstScreen: string) =>
  (screen = firstScreen, params?: object): RouteDescriptor => ({
    route: 'Drawer',
    params: { screen: drawerRoute, initial: true, params: { screen, initial: true, params } },
  })

const getBuyScreens = (
  screen = 'GameListingScreen',
  params?: object,
  initial = false,
): RouteDescriptor => ({ route: 'BuyTab', params: { screen, initial, params } })

export const NavigationUtil = {
  getTabScreen,
  getHomeTabScreen: tabScreen('HomeTab', 'HomeScreen'),
  getEarnTabScreen: tabScreen('EarnTab', 'EarnScreen'),
  getRewardTabScreen: tabScreen('RewardTab', 'RewardsScreen'),
  getBuyTabScreen: tabScreen('BuyTab', 'BuyScreen'),
  getBuyScreens,
  getBuyScreensFromHome: getBuyScreens,

  /** The parameters stand at both levels: the route is a navigator in one place, a screen in another. */
  getAppBuyGamesStack: (screen: string, params: object = {}): RouteDescriptor => ({
    route: 'BuyGames',
    params: { screen, initial: true, ...params, params },
  }),

  getLoginScreen: (): RouteDescriptor => ({
    route: 'Drawer',
    params: { screen: 'Login', initial: false },
  }),
  getScreenFromDrawer: (screen: string, params?: object): RouteDescriptor => ({
    route: 'Drawer',
    params: { screen, initial: false, params },
  }),
  getHistoryScreen: drawerScreen('History', 'HistoryScreen'),
  getRetailerScreen: drawerScreen('Retailers', 'RetailersScreen'),
  getInstantGamesScreen: drawerScreen('InstantGames', 'GamesScreen'),

  /** Screen options whose title is the one that the route was opened with, if any. */
  getDefaultTitle:
    <Extra extends object>(defaultTitle = '', extra?: Extra) =>
    ({ route }: { route: { params?: object } }) => ({
      title: (route.params as { title?: string } | undefined)?.title || defaultTitle,
      ...extra,
    }),
}
