/** The back end's response to a device registration. */
export type RegisteredDevice = { deviceKey?: string }

export const RegisteredDevice = {
  buildFromPayload: (payload?: RegisteredDevice): RegisteredDevice => ({
    deviceKey: payload?.deviceKey,
  }),
}
