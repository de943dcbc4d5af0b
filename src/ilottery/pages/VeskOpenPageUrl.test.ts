import type { OpenPageEntry } from '../../core/site/VeskPageService'
import { RemoteConstants } from '../../foundation/config/RemoteConstants'
import { openExternally } from '../../platform/device/externalUrls'
import type { OpenPageRequest } from './GetOpenPageObject'
import { VeskOpenPageUrl } from './VeskOpenPageUrl'

jest.mock('../../platform/device/externalUrls', () => ({
  canOpenExternally: async () => true,
  openExternally: jest.fn(),
}))

const entry = (key: string, customInfo: string, uri: string, target?: 'browser') =>
  ({ key, customInfo, uri, target }) satisfies OpenPageEntry

const openPage = [
  entry('FAQ', '', '/FAQ'),
  entry('FAQ', 'GeoLocation', '/FAQOnlinePlay#Geolocation', 'browser'),
  entry('Bank', '', 'https://bank.test/transfer', 'browser'),
  entry('Partner', '', 'https://partner.test/shop'),
  entry('ResponsibleGaming', '', '/TenbrookApp'),
  entry('Account', '', '/LoginSecurity'),
  entry('AddNewTicket', '', '/GamesApp'),
  entry('Play', '', '/GamesApp'),
  entry('LoyaltyPoints', 'EarnPoints', '[APP]'),
  entry('LoyaltyHistory', '2ChanceDrawings', '[App]'),
  entry('findretailer', '', '[APP]?ht=1'),
  entry('Unknown', '', '[APP]'),
]

async function sendRequest(data: OpenPageRequest, options: { alwaysInBrowser?: boolean } = {}) {
  const navigation = { navigate: jest.fn(), goBack: jest.fn() }
  const onPageOpen = jest.fn()
  await VeskOpenPageUrl({ data, openPage, navigation, onPageOpen, ...options })
  return { opened: navigation.navigate.mock.calls, onPageOpen }
}

beforeEach(() => {
  jest.mocked(openExternally).mockClear()
  RemoteConstants.internals = { VESK_BASE_URL: 'https://site.test' }
})

test.each([
  [{ key: 'FAQ', customInfo: 'GeoLocation' }, 'https://site.test/FAQOnlinePlay#Geolocation'],
  [{ key: 'Bank', customInfo: '' }, 'https://bank.test/transfer'],
  [{ key: 'Account', customInfo: '' }, 'https://site.test/LoginSecurity'],
])('the request %j opens %s in the browser', async (request, url) => {
  const { opened, onPageOpen } = await sendRequest(request)
  expect(jest.mocked(openExternally).mock.calls).toEqual([[url]])
  expect(opened).toEqual([])
  expect(onPageOpen).toHaveBeenCalledTimes(1)
})

const tab = (name: string, screen: string) => ({
  screen: 'Tabs',
  initial: true,
  params: { screen: name, initial: false, params: { screen } },
})

test.each([
  [{ key: 'FAQ' }, 'OpenPageWebViewScreen', { key: 'FAQ' }],
  [{ key: 'ResponsibleGaming', customInfo: '' }, 'OpenPageWebViewScreen', { key: 'TenbrookApp' }],
  [
    { key: 'Partner', customInfo: '' },
    'OpenPageWebViewScreen',
    { url: 'https://partner.test/shop' },
  ],
  [{ key: 'AddNewTicket', customInfo: '' }, 'Home', tab('BuyTab', 'BuyScreen')],
  [{ key: 'Play', customInfo: '' }, 'Home', tab('BuyTab', 'GameListingScreen')],
  [{ key: 'LoyaltyPoints', customInfo: 'EarnPoints' }, 'Home', tab('EarnTab', 'EarnScreen')],
  [
    { key: 'LoyaltyHistory', customInfo: '2ChanceDrawings' },
    'Drawer',
    {
      screen: 'History',
      params: { screen: 'HistoryScreen', params: { selectedTab: 'second chance' } },
    },
  ],
  [
    { key: 'findretailer', customInfo: '' },
    'Drawer',
    { screen: 'Retailers', params: { screen: 'RetailersScreen' } },
  ],
  [
    { key: 'Missing', customInfo: 'Part' },
    'VeskErrorPageScreen',
    { data: { key: 'Missing', customInfo: 'Part' } },
  ],
])('the request %j opens the route %s', async (request, route, params) => {
  const { opened } = await sendRequest(request)
  expect(opened).toMatchObject([[route, params]])
})

test('with alwaysInBrowser, requests for screens of the app are ignored', async () => {
  const request = { key: 'findretailer', customInfo: '' }
  const { opened, onPageOpen } = await sendRequest(request, { alwaysInBrowser: true })
  expect(opened).toEqual([])
  expect(onPageOpen).not.toHaveBeenCalled()
})

test('with alwaysInBrowser, pages of the site open in the browser', async () => {
  await sendRequest({ key: 'ResponsibleGaming', customInfo: '' }, { alwaysInBrowser: true })
  expect(openExternally).toHaveBeenCalledWith('https://site.test/TenbrookApp')
})
