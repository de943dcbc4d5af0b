import { NeoService } from '../../core/services/NeoService'
import { AppEnvironment } from '../../foundation/config/AppEnvironment'
import { RemoteConstants } from '../../foundation/config/RemoteConstants'
import { rawHttp } from '../../platform/http'
import { signInAtSite } from './siteSignIn'

test('neither a password nor a token goes out in the clear', async () => {
  const post = jest.spyOn(rawHttp, 'post')
  RemoteConstants.internals = { VESK_BASE_URL: 'http://site.test' }
  jest.replaceProperty(AppEnvironment, 'NEO_WEB_API_LOGIN', 'http://vendor.test/Login')

  await expect(signInAtSite('player', 'Orvale#2026')).rejects.toThrow('not safe')
  await expect(NeoService.neoWebApiLogin({ authorizationToken: 't' })).rejects.toThrow('not safe')
  expect(post).not.toHaveBeenCalled()
})
