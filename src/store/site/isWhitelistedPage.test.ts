import { RemoteConstants } from '../../foundation/config/RemoteConstants'
import { isWhitelistedPage } from './isWhitelistedPage'

test.each([
  ['https://site.test', 'https://site.test/HelpApp', true],
  ['https://site.test', 'https://SITE.test/helpapp', true],
  ['https://site.test', 'https://site.test/HelpApp?from=mail', false],
  ['https://site.test', 'https://site.test/News', false],
  ['https://site.test', 'https://elsewhere.test/HelpApp', false],
  ['https://site.test', 'https://site.test.elsewhere.test/HelpApp', false],
  ['https://site.test', 'https://site.test@elsewhere.test/HelpApp', false],
  ['https://site.test', 'http://site.test/HelpApp', false],
  ['https://site.test', 'javascript:HelpApp', false],
  ['https://site.test', 'HelpApp', false],
  ['http://127.0.0.1:8080', 'http://127.0.0.1:8080/HelpApp', true],
  ['http://127.0.0.1:8080', 'http://127.0.0.1:9090/HelpApp', false],
  [undefined, 'https://site.test/HelpApp', false],
])('with the site at %s, %s in the app: %s', (site, address, isAllowed) => {
  RemoteConstants.internals = { VESK_BASE_URL: site }
  expect(isWhitelistedPage(address, ['', 'SignIn', 'HelpApp'])).toBe(isAllowed)
})
