import {
  CommonActions,
  DrawerActions,
  StackActions,
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native'
import { errorService } from '../errorService'
import { googleAnalyticsTracker, type TrackerParameters } from '../googleAnalyticsTracker'
import { findPage, findRoute, findStack, findTarget, hasRoute, type RouteTable } from './findRoute'

type Navigator = NavigationContainerRef<ParamListBase>
type RightDrawer = { toggleDrawer(): void; closeDrawer(): void; openDrawer(): void }
type State = NavigationState | PartialState<NavigationState>
type SelectedRoute = { screen: string; params: object }
type Page = { screen: string; params?: object }

let navigator: Navigator | null | undefined
let rightDrawer: RightDrawer | null | undefined
let readRoutes: (() => RouteTable) | undefined

function navigate(asked: string, askedParams?: object | string) {
  const state = navigator?.getRootState()
  if (!state) return

  const readTable = () => readRoutes?.() ?? {}
  // An unknown link comes with a text, which no screen understands.
  const ownParams = typeof askedParams === 'string' ? undefined : askedParams
  const { name, params } = findTarget({ name: asked, params: ownParams }, readTable)

  const [first, ...inner] = findRoute(state, name, readTable) ?? []
  if (!first) return errorService.log(`No navigator has the route ${name}`)

  const target = inner.reduceRight<object | undefined>(
    (innerParams, screen) => ({ screen, initial: false, params: innerParams }),
    params,
  )
  navigator?.dispatch(CommonActions.navigate(first, target))
}

const replace = (name: string, params?: object) =>
  navigator?.dispatch(StackActions.replace(name, params))

function getCurrentRouteName(state?: State | null): string | null {
  if (!state) return null
  const route = state.routes[state.index ?? state.routes.length - 1]
  return route?.state ? getCurrentRouteName(route.state) : (route?.name ?? null)
}

/** The selected path as parameters that open it again, down to the innermost navigator. */
function getSelectedRoute(state?: State | null): SelectedRoute | undefined {
  if (!state?.routes || state.index === undefined || state.index < 0) return undefined
  const route = state.routes[state.index]
  if (!route?.state) return undefined
  return {
    screen: route.name,
    params: { ...route.params, ...getSelectedRoute(route.state), initial: true },
  }
}

/** The page in view, for a later request to open it again above the first page of its navigator. */
function getPageInView(state: State | undefined = navigator?.getRootState()): Page | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1]
  if (!route?.state) return route && { screen: route.name, params: route.params }
  const inner = { ...route.params, ...getPageInView(route.state), initial: false }
  return { screen: route.name, params: inner }
}

/** Moves between screens for code that has no navigation of its own. */
export const NavigationUtil = {
  setTopLevelNavigator: (topLevelNavigator?: Navigator | null) => {
    navigator = topLevelNavigator
  },

  /** Tells all routes of the player, also those that no navigator in view has. */
  setRoutes: (read: () => RouteTable) => {
    readRoutes = read
  },

  /** Whether this player has a route. Components ask `useHasRoute`, which knows it sooner. */
  hasRoute: (name: string) => !readRoutes || hasRoute(readRoutes(), name),

  /**
   * Goes back to the route where it is open, else opens it in the nearest navigator that has it,
   * looking from the screen in view out to the root, else wherever the shortest way leads.
   */
  navigate,

  /** Screens ask the navigators around them, which may lack a route that another one has. */
  navigateElsewhere: ({ type, payload }: Readonly<NavigationAction>) => {
    const { name, params } = (payload ?? {}) as { name?: string; params?: object }
    if (type === 'NAVIGATE' && name) navigate(name, params)
  },

  /** Opens a page from which the way back leads here, unless it is one of the menu's or the tabs'. */
  openInFront(name: string, params?: object) {
    const target = findStack(navigator?.getRootState(), name)
    if (!target) return navigate(name, params)
    navigator?.dispatch({ ...CommonActions.navigate(name, params), target })
  },

  /** Keeps the history, although the name promises otherwise. */
  resetAll: (name = 'Home', params?: object) => navigate(name, params),

  /** Goes back to a page of the nearest stack that has it. One that isn't open replaces this one. */
  backTo(name: string) {
    const target = findStack(navigator?.getRootState(), name)
    const action = StackActions.popTo(name, undefined, { merge: true })
    if (target) navigator?.dispatch({ ...action, target })
  },

  back: () => navigator?.dispatch(CommonActions.goBack()),
  canGoBack: () => navigator?.canGoBack() ?? false,
  pop: (count?: number) => navigator?.dispatch(StackActions.pop(count)),
  popToTop: () => navigator?.dispatch(StackActions.popToTop()),
  reset: (state: State) => navigator?.dispatch(CommonActions.reset(state)),
  replace,

  /** Replaces the outermost route in view, also where an inner navigator has one of that name. */
  replaceTopLevel(name: string, params?: object) {
    const target = navigator?.getRootState()?.key
    if (target) navigator?.dispatch({ ...StackActions.replace(name, params), target })
  },

  reloadCurrentRoute(params?: TrackerParameters['payload']) {
    const name = getCurrentRouteName(navigator?.getRootState())
    if (!name) return
    const trackEvent = { source: 'P_Navigation', componentName: 'Navigation', action: name }
    googleAnalyticsTracker.trackScreenView(name, { trackEvent, payload: params })
    replace(name, params)
  },

  getCurrentRouteName,
  getSelectedRoute,
  getPageInView: () => getPageInView(),
  currentNavigationState: () => navigator?.getRootState(),
  getCurrentRoute: () => navigator?.getCurrentRoute(),
  /** The current route, unless it holds a navigator that has yet to show its first page. */
  getDrawnPage: () => findPage(navigator?.getRootState(), readRoutes?.() ?? {}),

  toggleDrawer: () => {
    const { routes = [], index = 0 } = navigator?.getRootState() ?? {}
    if (routes[index]?.name === 'Drawer') return navigator?.dispatch(DrawerActions.toggleDrawer())

    // The menu lies behind the page in front, and may have to be drawn first.
    navigate('Drawer')
    setTimeout(() => navigator?.dispatch(DrawerActions.openDrawer()))
  },
  closeDrawer: () => navigator?.dispatch(DrawerActions.closeDrawer()),

  /** Answers the device's back button on the games' screens: always true, for "handled". */
  handleBackPress(
    isBackToHome: boolean | null | undefined,
    navigation: Pick<NavigationProp<ParamListBase>, 'goBack' | 'navigate'>,
  ) {
    if (isBackToHome === undefined) {
      navigation.goBack()
      return true
    }
    const [tab, screen] = isBackToHome ? ['HomeTab', 'HomeScreen'] : ['BuyTab', 'GameListingScreen']
    const tabs = {
      screen: 'Tabs',
      initial: true,
      params: { screen: tab, initial: true, params: { screen } },
    }
    // The way leads through the drawer: the pages in front of it can't reach "Home" alone.
    navigation.navigate('Drawer', { screen: 'Home', params: tabs })
    return true
  },

  setRightDrawernavigator: (drawer?: RightDrawer | null) => {
    rightDrawer = drawer
  },
  toggleRightDrawer: () => rightDrawer?.toggleDrawer(),
  closeRightDrawer: () => rightDrawer?.closeDrawer(),
  openRightDrawer: () => rightDrawer?.openDrawer(),
}
