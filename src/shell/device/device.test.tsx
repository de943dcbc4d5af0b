import { render, waitFor } from '@testing-library/react'
import { DeviceUtil } from '../../core/device/DeviceUtil'
import { errorService } from '../../foundation/errorService'
import { DeviceRegistrationInternal } from '../../foundation/http/DeviceRegistrationInternal'
import { withSandbox } from '../../testing/sandbox'
import { signIn } from '../../testing/signIn'
import { AppDeviceHandler } from './AppDeviceHandler'
import { DeviceLinkHandler } from './DeviceLinkHandler'

const sandbox = withSandbox()
const calls = () =>
  sandbox
    .requests()
    .filter(({ path }) => path.includes('/device-info'))
    .map(({ method, path }) => `${method} ${path.split('/v1/')[1]}`)

async function startApp() {
  DeviceRegistrationInternal.device = undefined
  const onReady = jest.fn()
  render(<AppDeviceHandler onReady={onReady} />)
  await waitFor(() => expect(onReady).toHaveBeenCalledTimes(1))
}

test('the first start that reaches the back end registers the device, later ones update it', async () => {
  const log = jest.spyOn(errorService, 'log').mockImplementation()
  sandbox.intercept({ path: 'gateway/status', status: 500 })
  sandbox.intercept({ path: 'device-info', status: 503, times: 1 })
  await startApp()
  expect(await DeviceUtil.getDeviceKey()).toBeUndefined()
  expect(log).toHaveBeenCalledTimes(2)

  await startApp()
  const key = await DeviceUtil.getDeviceKey()
  expect(DeviceRegistrationInternal.device?.deviceKey).toBe(key)
  await startApp()
  expect(calls()).toEqual(['POST device-info', 'POST device-info', 'PUT device-info'])
  expect(sandbox.requests().at(-1)).toMatchObject({
    headers: { 'x-device-key': key },
    body: { deviceKey: key },
  })
})

test('the device is linked to the player once it is registered, and again after each sign-in', async () => {
  signIn()
  DeviceRegistrationInternal.device = { deviceId: 'phone', deviceKey: 'key-1' }

  const view = render(<DeviceLinkHandler isLoggedIn isRegistered={false} />)
  view.rerender(<DeviceLinkHandler isLoggedIn isRegistered />)
  await waitFor(() => expect(calls()).toEqual(['PUT device-info/link']))
  view.rerender(<DeviceLinkHandler isLoggedIn={false} isRegistered />)
  view.rerender(<DeviceLinkHandler isLoggedIn isRegistered />)
  await waitFor(() => expect(calls()).toHaveLength(2))
})
