import { constants } from '../../foundation/config/constants'
import { deviceInfo } from '../../platform/deviceInfo'

/** The extra headers of requests to the lottery's site: JSON text, by default the build's. */
export function siteHeaders(text?: string): Record<string, string> {
  const { HEADERS_ANDROID, HEADERS_IOS } = constants.WEBVIEW
  const ofBuild = deviceInfo.os === 'ios' ? HEADERS_IOS : HEADERS_ANDROID
  return JSON.parse(text || ofBuild || '{}')
}
