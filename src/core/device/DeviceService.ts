import { API } from '../../foundation/http/API'
import type { DeviceMeta } from './DeviceMeta'
import { RegisteredDevice } from './RegisteredDevice'

const basePath = '/device/api/v1'

export const DeviceService = {
  async registerDevice(device: DeviceMeta) {
    return RegisteredDevice.buildFromPayload(
      await API.post({ url: `${basePath}/device-info`, body: device.getPostData() }),
    )
  },

  async updateDevice(device: DeviceMeta) {
    return RegisteredDevice.buildFromPayload(
      await API.put({ url: `${basePath}/device-info`, body: device.getUpdateData() }),
    )
  },

  /** Tells the back end that the signed-in player uses this device. */
  linkDevice: ({ deviceKey, deviceId }: { deviceKey: string; deviceId: string }) =>
    API.put({ url: `${basePath}/device-info/link`, body: { deviceKey, deviceId } }),

  /** Whether to ask the player for a review of the app. */
  appReviewGet: () => API.get<{ prompt?: boolean } | undefined>({ url: `${basePath}/app-review` }),

  appReviewPost: (review: { isAppReviewed: boolean; retryPrompt: boolean }) =>
    API.post({ url: `${basePath}/app-review`, body: review }),
}
