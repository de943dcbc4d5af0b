/** What requests need to know of the registered device. */
export type HeldDevice = { deviceId?: string; deviceKey?: string }

/** Holds the registered device; its key goes with every request. */
export const DeviceRegistrationInternal = {
  device: undefined as HeldDevice | undefined,

  setDeviceKey(key: string) {
    if (this.device) this.device.deviceKey = key
  },

  resetDeviceKey() {
    if (this.device) this.device.deviceKey = undefined
  },
}
