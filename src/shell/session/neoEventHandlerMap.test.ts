import { waitFor } from '@testing-library/react'
import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import type { VendorEvent } from '../../platform/device/vendorSdk'
import { renderScreen } from '../../testing/renderScreen'
import { neoEventHandlerMap, sdkError } from './neoEventHandlerMap'

const entry = (key: string, customInfo: string, uri: string) => ({ key, customInfo, uri })
const openPage = [
  entry('FAQ', '', '/First'),
  entry('FAQ', 'History', '/FAQHistory'),
  entry('FAQ', 'Cart', '/FAQCart'),
]

function raise(event: VendorEvent) {
  const { store } = renderScreen(() => null, { routes: ['OpenPageWebViewScreen', 'Login'] })
  store.dispatch({ type: 'FETCH_FEED_FULFILLED', payload: { openPage } })
  const handlers = store.dispatch(neoEventHandlerMap())
  handlers.find(({ type }) => type === event.eventName)?.handle(event)
  return store
}

const opened = () => NavigationUtil.getCurrentRoute()

const createEvent = (eventName: string, fields: object): VendorEvent => ({ eventName, ...fields })

test.each([
  [createEvent('OpenPage', { key: 'FAQ', customInfo: 'Cart' }), 'FAQCart'],
  [createEvent('OpenPage', { key: 'FAQ', customInfo: '' }), 'FAQHistory'],
  [createEvent('OpenPage', { key: 'FAQ' }), 'First'],
  [createEvent('CustomOpenPage', { eventData: '{"key":"FAQ","customInfo":"Cart"}' }), 'FAQCart'],
])('the event %j opens the page %s', async (event, key) => {
  raise(event)
  await waitFor(() => expect(opened()?.params).toEqual({ key }))
})

test.each([
  [createEvent('CustomOpenPage', { eventData: '{"key":' })],
  [createEvent('CustomOpenPage', { eventData: { key: 'FAQ' } })],
])('the invalid event %j opens no page', async (event) => {
  raise(event)
  await new Promise(setImmediate)
  expect(opened()?.name).toBe('Screen')
})

test("the vendor's request for a sign-in opens the sign-in page", () => {
  const login = createEvent('HostLogin', { source: 'game' })
  raise(login)
  expect(opened()).toMatchObject({ name: 'Login', params: login })
})

test("the vendor's cart event updates the cart", () => {
  const cart = createEvent('ShoppingCartStatusUpdated', { numberOfItems: 3 })
  expect(raise(cart).getState().shoppingCartStatus).toEqual({ numberOfItems: 3, iSError: false })
})

test("the vendor's error event shows an error", () => {
  raise(createEvent('Error', { errorMessage: 'Out of order' }))
  expect(sdkError.get()).toEqual({ show: true, message: 'Out of order' })
})
