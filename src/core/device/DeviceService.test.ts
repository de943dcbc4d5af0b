import { constants } from '../../foundation/config/constants'
import { DeviceRegistrationInternal } from '../../foundation/http/DeviceRegistrationInternal'
import { pushProviders } from '../../platform/device/pushProvider'
import { secureStore } from '../../platform/storage/secureStore'
import { withSandbox } from '../../testing/sandbox'
import { DeviceService } from './DeviceService'
import { DeviceUtil } from './DeviceUtil'
import { generateDeviceId } from './generateDeviceId'
import { PushProviderService } from './PushProviderService'

const sandbox = withSandbox()
const storage = { storageArea: 'DeviceMeta', keychainService: 'DeviceMeta.myKeychain' }
const uuid5 = /^[0-9a-f]{8}-[0-9a-f]{4}-5[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/

test.each([
  ['a stored device id of 6 characters is kept', 'abcdef', true],
  ['a stored device id of 5 characters is replaced', 'abcde', false],
  ['spaces around a stored device id do not count toward its length', '  abcde  ', false],
])('%s', async (_, stored, isKept) => {
  await secureStore.setItem('DeviceMeta.DeviceId', stored, storage)

  const deviceId = await DeviceUtil.getDeviceId()
  expect(deviceId === stored).toBe(isKept)
  await DeviceUtil.setDeviceKey('key-of-device')
  await expect(DeviceUtil.getDeviceKey()).resolves.toBe('key-of-device')
  await expect(DeviceUtil.getDeviceId()).resolves.toBe(deviceId)
})

test("the operating system's id is replaced with a random one if it is missing or too short", () => {
  expect(generateDeviceId('a1b2c3d4e5f6a7b8')).toBe('a1b2c3d4e5f6a7b8')
  expect(generateDeviceId('abcde')).toMatch(uuid5)
  expect(generateDeviceId()).not.toBe(generateDeviceId())
})

test.each([
  ['ONE_SIGNAL', 'ONE_SIGNAL'],
  ['unknown', 'XTREMEPUSH'],
  [undefined, 'XTREMEPUSH'],
] as const)('with PUSH_PROVIDER set to %s, the push service is %s', (setting, name) => {
  jest.replaceProperty(constants, 'PUSH_PROVIDER', setting)
  expect(PushProviderService.getProvider()).toBe(pushProviders[name])
  jest.restoreAllMocks()
})

test('a registered device sends its key with later requests', async () => {
  const device = await DeviceUtil.buildDeviceMeta()
  DeviceRegistrationInternal.device = device

  const { deviceKey } = await DeviceService.registerDevice(device)
  const [registration] = sandbox.requests()
  expect(registration?.body).toMatchObject({
    deviceId: device.deviceId,
    platform: 'ANDROID',
    mobileDeviceInfo: { tablet: false },
  })
  expect(registration?.body).not.toHaveProperty('deviceKey')
  expect(registration?.headers).not.toHaveProperty('x-device-key')

  expect(deviceKey).toBeTruthy()
  DeviceRegistrationInternal.setDeviceKey(deviceKey!)
  await DeviceService.updateDevice(device)
  expect(sandbox.requests().at(-1)).toMatchObject({
    method: 'PUT',
    headers: { 'x-device-key': deviceKey },
    body: { deviceKey, deviceId: device.deviceId },
  })
  DeviceRegistrationInternal.device = undefined
})

test('a device gets no key if the response to its registration is empty', async () => {
  sandbox.intercept({ path: '/device-info', status: 204 })
  const device = await DeviceUtil.buildDeviceMeta()
  await expect(DeviceService.registerDevice(device)).resolves.toEqual({ deviceKey: undefined })
})
