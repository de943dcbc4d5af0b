import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { createDrawerNavigator } from '@react-navigation/drawer'
import {
  NavigationContainer,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render } from '@testing-library/react'
import type { ComponentType } from 'react'
import { errorService } from '../errorService'
import { NavigationUtil } from './NavigationUtil'
import { NavigationUtil as RouteBuilders } from './routeBuilders'
import { defaultDrawerMenu, routeTree, type RouteTable } from './routeTree'

let shown: NavigationProp<ParamListBase>

function Screen({ navigation }: { navigation: NavigationProp<ParamListBase> }) {
  if (navigation.isFocused()) shown = navigation
  return null
}

const makers = { Drawer: createDrawerNavigator, Tabs: createBottomTabNavigator }

function navigatorOf(table: RouteTable, name = ''): ComponentType {
  const { Navigator, Screen: Route } = (makers[name as 'Drawer'] ?? createStackNavigator)()
  const routes = Object.entries(table).map(([route, target]) => (
    <Route
      key={route}
      name={route}
      component={typeof target === 'string' ? Screen : navigatorOf(target, route)}
    />
  ))
  return () => <Navigator screenOptions={{ headerShown: false }}>{routes}</Navigator>
}

const App = navigatorOf({ ...routeTree, Drawer: defaultDrawerMenu })

type State = NavigationState | PartialState<NavigationState>

/** The routes in view, from the root in: of a stack all that lie on each other. */
function view(state: State | undefined = NavigationUtil.currentNavigationState()): string {
  if (!state) return ''
  const { routes, index = 0 } = state
  const names = state.type === 'stack' ? routes.map(({ name }) => name) : [routes[index]?.name]
  const inner = routes[index]?.state
  return names.join('+') + (inner ? ` > ${view(inner)}` : '')
}

const go = (name: string, params?: object) => act(() => NavigationUtil.navigate(name, params))
const home = 'Drawer > Home > Tabs > HomeTab > HomeScreen'

describe('with the app in view', () => {
  beforeEach(() => {
    // Some stacks share their name with their first screen, which the library warns of.
    jest.spyOn(console, 'warn').mockImplementation()
    render(
      <NavigationContainer ref={NavigationUtil.setTopLevelNavigator}>
        <App />
      </NavigationContainer>,
    )
  })

  test.each([
    ['the nearest navigator that has the route', ['Login'], 'Drawer > Login > LoginWebviewScreen'],
    ['the drawer from a page in front of it', ['TicketEntry', 'Home'], home],
    ['a tab from a page above the tabs', ['Brantle', 'HomeTab'], home],
    [
      'a route that is open in the same stack',
      ['InstantGames', 'GameDetailsScreen', 'DrawPrizesScreen', 'GameDetailsScreen'],
      'Drawer > InstantGames > GamesScreen+GameDetailsScreen',
    ],
    [
      'a route that is open behind another page',
      ['EarnTab', 'PromoCodeScreen', 'TicketEntry', 'PromoCodeScreen'],
      'Drawer > Home > Tabs > EarnTab > EarnScreenNavigator+PromoCodeScreen',
    ],
    [
      'the outermost navigator, above its first screen',
      ['TicketEntry', 'RewardDetailScreen'],
      'Drawer > Home > Tabs > RewardTab > Rewards+RewardDetailScreen',
    ],
    [
      'the navigator nearest to the root',
      ['TicketEntry', 'SurveyScreen'],
      'Drawer > Home > Tabs+SurveyScreen',
    ],
    ['nothing for a name that is unknown', ['QuickDrawGameDetailsScreen'], home],
  ])('a request finds %s', (_, names, expected) => {
    names.forEach((name) => go(name))
    expect(view()).toBe(expected)
  })

  test('an unknown name is logged', () => {
    const log = jest.spyOn(errorService, 'log')
    go('QuickDrawGameDetailsScreen')
    expect(log).toHaveBeenCalledWith(expect.stringContaining('QuickDrawGameDetailsScreen'))
  })

  test('the parameters arrive at the screen, by whatever way it opens', () => {
    go('Brantle')
    go('GameListingScreen', { filter: 'new' })
    expect(NavigationUtil.getCurrentRoute()).toMatchObject({ params: { filter: 'new' } })
    go('GameListingScreen', { filter: 'old' })
    expect(NavigationUtil.getCurrentRoute()).toMatchObject({ params: { filter: 'old' } })
  })

  test('a nested request goes back to the tabs, each time it is made', () => {
    const { route, params } = RouteBuilders.getBuyTabScreen('BuyScreen')
    for (let time = 0; time < 2; time++) {
      go('HomeProfile')
      go(route, params)
      expect(view()).toBe('Drawer > Home > Tabs > BuyTab > BuyScreen')
    }
  })

  test('a screen of the buy tab opens above the list of games', () => {
    const { route, params } = RouteBuilders.getBuyScreens('BuyGameScreen')
    go(route, params)
    expect(view()).toBe('Drawer > Home > Tabs > BuyTab > GameListingScreen+BuyGameScreen')
  })

  test.each([
    [undefined, 'Drawer > Home > Tabs+GameDrawDetailsScreen > GameDetailsScreen'],
    [true, home],
    [false, 'Drawer > Home > Tabs > BuyTab > GameListingScreen'],
    [null, 'Drawer > Home > Tabs > BuyTab > GameListingScreen'],
  ])('the back button of a games page with isBackToHome %s', (isBackToHome, expected) => {
    go('GameDrawDetailsScreen')
    go('TicketEntry')
    act(() => expect(NavigationUtil.handleBackPress(isBackToHome, shown)).toBe(true))
    expect(view()).toBe(expected)
  })

  test('the selected path opens again after a reset', () => {
    go('HomeRewardDetailScreen', { screen: 'HomeRewardDetailScreen', params: { rewardId: 5 } })
    const path = NavigationUtil.getSelectedRoute(NavigationUtil.currentNavigationState())!
    go('TicketEntry')
    act(() => NavigationUtil.replace(path.screen, path.params))
    expect(NavigationUtil.getCurrentRoute()).toMatchObject({
      name: 'HomeRewardDetailScreen',
      params: { rewardId: 5 },
    })
  })

  test('reloading draws the current screen anew', () => {
    const { key } = NavigationUtil.getCurrentRoute()!
    act(() => NavigationUtil.reloadCurrentRoute({ tries: 2 }))
    expect(view()).toBe(home)
    expect(NavigationUtil.getCurrentRoute()).toMatchObject({ params: { tries: 2 } })
    expect(NavigationUtil.getCurrentRoute()!.key).not.toBe(key)
  })
})

afterEach(() => jest.restoreAllMocks())

test('of a navigator that is not drawn yet the last route is the current one', () => {
  const inner = { routes: [{ name: 'Rewards' }, { name: 'RewardDetailScreen' }] }
  const state = { routes: [{ name: 'RewardTab', state: inner }] }
  expect(NavigationUtil.getCurrentRouteName(state)).toBe('RewardDetailScreen')
})

test('without a navigator every request is dropped', () => {
  NavigationUtil.setTopLevelNavigator(null)
  NavigationUtil.navigate('Login')
  NavigationUtil.back()
  NavigationUtil.reloadCurrentRoute()
  NavigationUtil.openRightDrawer()
  expect(NavigationUtil.currentNavigationState()).toBeUndefined()
})
