import { deviceInfo } from '../../platform/deviceInfo'
import { remoteConfig } from '../../platform/remoteConfig'

/** Whether the lottery has switched on the vendor's own screens for this kind of phone. */
export const isSdkWanted = () =>
  remoteConfig.getBoolean(
    deviceInfo.os === 'ios' ? 'USE_NEO_NATIVE_SDK_IOS' : 'USE_NEO_NATIVE_SDK_ANDROID',
  )
