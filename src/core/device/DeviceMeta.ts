import type { MobileDeviceInfo } from './MobileDeviceInfo'
import type { WebDeviceInfo } from './WebDeviceInfo'

type DeviceFields = Omit<DeviceMeta, 'getPostData' | 'getUpdateData'>

/** The description of this device that the back end registers. */
export class DeviceMeta {
  readonly deviceId!: string
  readonly platform!: 'IOS' | 'ANDROID'
  /** Absent until the back end has registered the device. */
  deviceKey?: string
  readonly operatingSystem!: string
  readonly operatingSystemVersion!: string
  readonly appVersion!: string
  readonly build!: string
  readonly mobileDeviceInfo?: MobileDeviceInfo
  readonly webDeviceInfo?: WebDeviceInfo

  constructor(fields: DeviceFields) {
    Object.assign(this, fields)
  }

  getPostData() {
    const { deviceKey: _, ...description } = this
    return description
  }

  getUpdateData() {
    return { ...this.getPostData(), deviceKey: this.deviceKey }
  }
}
