import { AppEnvironment } from '../../foundation/config/AppEnvironment'
import { constants } from '../../foundation/config/constants'
import { RemoteConstants } from '../../foundation/config/RemoteConstants'
import { isVendorPage, isSitePage, headersFor } from './trustedPages'

beforeEach(() => {
  jest.replaceProperty(constants, 'WEBVIEW', { ...constants.WEBVIEW, HEADERS_ANDROID: '{"a":"1"}' })
  jest.replaceProperty(AppEnvironment, 'NEO_FRAMEWORK_HOSTING_URL', 'https://vendor.test/fw')
  RemoteConstants.internals = { VESK_BASE_URL: 'https://site.test' }
})

test.each(['https://site.test/SignIn', 'https://SITE.test:443'])(
  '%s is a page of the site and gets its headers',
  (url) => {
    expect(isSitePage(url)).toBe(true)
    expect(headersFor(url)).toEqual({ a: '1' })
  },
)

test.each([
  'http://site.test/SignIn',
  'https://site.test:8443/SignIn',
  'https://site.test.elsewhere.test/SignIn',
  'https://site.test@elsewhere.test/SignIn',
  'https://elsewhere.test/https://site.test/SignIn',
  'https://vendor.test/SignIn',
  'null',
])('%s is not a page of the site and gets no headers', (url) => {
  expect(isSitePage(url)).toBe(false)
  expect(headersFor(url)).toEqual({})
})

test('only pages from the vendor’s origin count as its pages', () => {
  expect(isVendorPage('https://vendor.test/other?PlayerID=1')).toBe(true)
  expect(isVendorPage('https://site.test/fw')).toBe(false)
})

test.each(['http://site.test', 'null', '', undefined])(
  'if VESK_BASE_URL is %j, the app trusts no page',
  (base) => {
    RemoteConstants.internals = { VESK_BASE_URL: base }
    expect(isSitePage('http://site.test/SignIn')).toBe(false)
    expect(isSitePage('null')).toBe(false)
  },
)

test('the site may run unencrypted on this machine', () => {
  RemoteConstants.internals = { VESK_BASE_URL: 'http://localhost:8081' }
  expect(isSitePage('http://localhost:8081/SignIn')).toBe(true)
  expect(isSitePage('http://localhost:8082/SignIn')).toBe(false)
})

test('headers that are not valid JSON are left out', () => {
  expect(headersFor('https://site.test', '{"b":"2"}')).toEqual({ b: '2' })
  expect(headersFor('https://site.test', 'b=2')).toEqual({})
})
