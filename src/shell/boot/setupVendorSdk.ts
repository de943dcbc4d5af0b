import { NeoGamesSDK } from '../../core/sdk/NeoGamesSDK'
import { deviceInfo } from '../../platform/deviceInfo'
import { remoteConfig } from '../../platform/remoteConfig'

/** Gets the vendor's own screens ready where the lottery wants them: the first screen waits for it. */
export function setupVendorSdk() {
  const os = deviceInfo.os === 'android' ? 'ANDROID' : 'IOS'
  NeoGamesSDK.setUseNeoSDK(remoteConfig.getBoolean(`USE_NEO_NATIVE_SDK_${os}`))
  void NeoGamesSDK.setupSdk()
}
