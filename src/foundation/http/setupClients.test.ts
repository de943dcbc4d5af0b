import { cookieStore } from '../../platform/http/cookies'
import { withSandbox } from '../../testing/sandbox'
import { API } from './API'

const sandbox = withSandbox()

test('a request is sent without a token if the cookies cannot be read', async () => {
  document.cookie = 'XSRF-TOKEN=x; path=/'
  await API.get({ url: '/loyalty/management/health' })
  jest.spyOn(cookieStore, 'get').mockRejectedValueOnce(new Error('Invalid URL'))
  await API.get({ url: '/loyalty/management/health' })

  const tokens = sandbox.requests().map(({ headers }) => headers['x-xsrf-token'])
  expect(tokens).toEqual(['x', undefined])
})
