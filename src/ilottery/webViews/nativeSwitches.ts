import { remoteConfig } from '../../platform/device/remoteConfig'

/** Whether the vendor's page leaves its terms and new windows to the app. */
export function nativeSwitches() {
  const isOn = remoteConfig.getNumber('APP_WINDOW_OPEN_USE_NATIVE') === 1
  return { termsUseNative: isOn, windowOpenUseNative: isOn }
}
