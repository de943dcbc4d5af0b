/** The device as the platform knows it after a registration. */
export type RegisteredDevice = { deviceKey?: string }

export const RegisteredDevice = {
  buildFromPayload: (payload?: RegisteredDevice): RegisteredDevice => ({
    deviceKey: payload?.deviceKey,
  }),
}
