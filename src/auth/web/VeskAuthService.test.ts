import { RemoteConstants } from '../../foundation/config/RemoteConstants'
import { errorService } from '../../foundation/errorService'
import { deviceInfo } from '../../platform/device/deviceInfo'
import { cookieStore } from '../../platform/http/cookies'
import { putVeskSessionCookie, VeskAuthService } from './VeskAuthService'

let writeCookie: jest.SpyInstance

beforeEach(() => {
  writeCookie = jest.spyOn(cookieStore, 'setFromResponse').mockResolvedValue()
  RemoteConstants.internals = { VESK_BASE_URL: 'https://site.test' }
  jest.useFakeTimers({ now: Date.parse('2026-03-09T10:00:00Z') })
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test("the site's cookies are restored for five hours, except any that can't be stored", async () => {
  const logException = jest.spyOn(errorService, 'logException').mockImplementation()
  writeCookie.mockRejectedValueOnce(new Error('Full'))
  await putVeskSessionCookie({ one: { value: '1' }, two: { value: 'a=b' } })

  expect(writeCookie).toHaveBeenLastCalledWith(
    'https://site.test/',
    'two=a=b; path=/; expires=Mon, 09 Mar 2026 15:00:00 GMT; secure; HttpOnly',
  )
  expect(writeCookie).toHaveBeenCalledTimes(2)
  expect(logException).toHaveBeenCalledTimes(1)
})

test("on iPhones, the app neither reads nor restores the site's cookies", async () => {
  jest.replaceProperty(deviceInfo, 'os', 'ios')
  await putVeskSessionCookie({ one: { value: '1' } })
  expect(writeCookie).not.toHaveBeenCalled()
  await expect(VeskAuthService.getVeskCookie()).resolves.toBeUndefined()
})
