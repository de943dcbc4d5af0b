import { AppEnvironment } from '../../foundation/config/AppEnvironment'
import { buildWidgetURL, type FrameworkPage } from './frameworkAddress'

const session = { playerId: '88001', sessionToken: 'a+b' }
const ofPlayer = '&PlayerID=88001&SessionToken=a%2Bb'
const natively = { termsUseNative: true, windowOpenUseNative: true }

beforeEach(() => {
  jest.replaceProperty(AppEnvironment, 'NEO_FRAMEWORK_HOSTING_URL', 'https://vendor.test/fw')
})

test.each<[FrameworkPage, expected: string]>([
  [
    { widget: 'showShoppingCart', ...session, ...natively },
    `${ofPlayer}&neodl=shoppingcart&termsUseNative=1&windowOpenUseNative=1`,
  ],
  [{ widget: 'losslimit', ...session }, `${ofPlayer}&neodl=losslimit`],
  [{ widget: 'IsPostLoginPopupRequired' }, '&IsPostLoginPopupRequired=1'],
  [{ widget: 'loginRegister', widgetData: 'site-token', ...session }, ''],
  // A game's number comes from pages and links, which could want to say more with it.
  [
    { widget: 'loadGame', widgetData: '500&SessionToken=x' },
    '&neodl=game&gameid=500%26SessionToken%3Dx',
  ],
])('%j', (page, expected) => {
  expect(buildWidgetURL(page)).toBe(`https://vendor.test/fw?${expected}`)
})

test('a sign-out shows no widget', () => {
  const page = { widget: 'loadGame', widgetData: 500, ...session }
  expect(buildWidgetURL(page, true)).toBe(`https://vendor.test/fw?${ofPlayer}`)
})
