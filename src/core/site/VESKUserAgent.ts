import { deviceInfo } from '../../platform/device/deviceInfo'
import { webViewUserAgent } from '../../platform/http/webViewUserAgent'

/** The user agent for the lottery's site. Its suffix distinguishes the app from a browser. */
export const VESKUserAgent = async () =>
  `${await webViewUserAgent()} ${deviceInfo.os === 'ios' ? 'qv-app-ios' : 'qv-app-and'}`
