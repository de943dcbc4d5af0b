import { deviceInfo } from '../../platform/deviceInfo'
import { webViewUserAgent } from '../../platform/webViewUserAgent'

/** By its end the lottery's site tells the app from a browser. */
export const VESKUserAgent = async () =>
  `${await webViewUserAgent()} ${deviceInfo.os === 'ios' ? 'qv-app-ios' : 'qv-app-and'}`
