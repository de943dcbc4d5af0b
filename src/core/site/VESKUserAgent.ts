import { deviceInfo } from '../../platform/device/deviceInfo'
import { webViewUserAgent } from '../../platform/http/webViewUserAgent'

/** By its end the lottery's site tells the app from a browser. */
export const VESKUserAgent = async () =>
  `${await webViewUserAgent()} ${deviceInfo.os === 'ios' ? 'qv-app-ios' : 'qv-app-and'}`
