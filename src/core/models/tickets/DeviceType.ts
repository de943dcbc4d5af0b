export const DeviceType = {
  IOS: 'IOS',
  ANDROID: 'ANDROID',
  WEB: 'WEB',
} as const
export type DeviceType = (typeof DeviceType)[keyof typeof DeviceType]
