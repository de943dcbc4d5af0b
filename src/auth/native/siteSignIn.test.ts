import { NeoService } from '../../core/services/NeoService'
import { AppEnvironment } from '../../foundation/config/AppEnvironment'
import { RemoteConstants } from '../../foundation/config/RemoteConstants'
import { rawHttp } from '../../platform/http/http'
import { withSandbox } from '../../testing/sandbox'
import { signInAtSite } from './siteSignIn'

const sandbox = withSandbox()

afterEach(() => jest.restoreAllMocks())

test.each([
  [200, { status: 'success', token: 'site-token' }, { token: 'site-token' }],
  [200, { status: 'error', token: 'site-token', errorCode: 'LOCKED' }, { errorCode: 'LOCKED' }],
  [401, { status: 'error', errorCode: 'LOCKED' }, { errorCode: 'LOCKED' }],
])('the site answers %i with %j', async (status, body, expected) => {
  RemoteConstants.internals = { ...sandbox.settings }
  sandbox.fail({ path: '/api/v1/login', status, body })
  await expect(signInAtSite('player', 'Orvale#2026')).resolves.toEqual(expected)
})

test('neither a password nor a token goes out in the clear', async () => {
  const post = jest.spyOn(rawHttp, 'post')
  RemoteConstants.internals = { VESK_BASE_URL: 'http://site.test' }
  jest.replaceProperty(AppEnvironment, 'NEO_WEB_API_LOGIN', 'http://vendor.test/Login')

  await expect(signInAtSite('player', 'Orvale#2026')).rejects.toThrow('not safe')
  await expect(NeoService.neoWebApiLogin({ authorizationToken: 't' })).rejects.toThrow('not safe')
  expect(post).not.toHaveBeenCalled()
})
