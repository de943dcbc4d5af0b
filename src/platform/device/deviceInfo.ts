import * as Application from 'expo-application'
import * as Device from 'expo-device'
import { Platform } from 'react-native'

export type DeviceInfo = {
  os: 'ios' | 'android'
  /** Undefined in a browser, which has none. */
  uniqueId: () => Promise<string | undefined>
  systemName: string
  systemVersion: string
  appName: string
  appVersion: string
  buildNumber: string
  /** The name that the phone is sold under. */
  brand: string
  manufacturer: string
  model: string
  isTablet: boolean
  isEmulator: boolean
}

const isIos = Platform.OS === 'ios'

export const deviceInfo: DeviceInfo = {
  os: isIos ? 'ios' : 'android',
  uniqueId: async () =>
    isIos
      ? ((await Application.getIosIdForVendorAsync()) ?? undefined)
      : Application.getAndroidId(),
  systemName: Device.osName ?? (isIos ? 'iOS' : 'Android'),
  systemVersion: Device.osVersion ?? String(Platform.Version),
  appName: Application.applicationName ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  brand: Device.brand ?? '',
  manufacturer: Device.manufacturer ?? '',
  model: Device.modelName ?? '',
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
  isEmulator: !Device.isDevice,
}
