import { NavigationUtil } from './routeBuilders'

test('a tab screen is addressed through the home navigator and the tabs', () => {
  expect(NavigationUtil.getBuyTabScreen()).toEqual({
    route: 'Home',
    params: {
      screen: 'Tabs',
      initial: true,
      params: { screen: 'BuyTab', initial: false, params: { screen: 'BuyScreen' } },
    },
  })
  expect(NavigationUtil.getHomeTabScreen(undefined, undefined, false, true).params).toMatchObject({
    initial: false,
    params: { screen: 'HomeTab', initial: true, params: { screen: 'HomeScreen' } },
  })
})

test('the buy stack gets the widget parameters at both levels, where they may replace its own', () => {
  const widget = { widgetName: 'loadGame', initial: false }
  expect(NavigationUtil.getAppBuyGamesStack('BuyGameScreen', widget).params).toEqual({
    screen: 'BuyGameScreen',
    initial: false,
    widgetName: 'loadGame',
    params: widget,
  })
})

test.each([
  [{ title: 'Summer Drawing' }, 'Summer Drawing'],
  [{ title: '' }, 'Drawing Details'],
  [undefined, 'Drawing Details'],
])('a route opened with %j has the title "%s"', (params, title) => {
  const options = NavigationUtil.getDefaultTitle('Drawing Details', { headerShown: true })
  expect(options({ route: { params } })).toEqual({ title, headerShown: true })
})
