import { constants } from '../../foundation/config/constants'
import { deviceInfo } from '../../platform/device/deviceInfo'

/** What the build sends along with requests to the lottery's site, as JSON text. */
export function headersOfBuild() {
  const { HEADERS_ANDROID, HEADERS_IOS } = constants.WEBVIEW
  return deviceInfo.os === 'ios' ? HEADERS_IOS : HEADERS_ANDROID
}

/** The extra headers of requests to the lottery's site: JSON text, by default the build's. */
export const siteHeaders = (text?: string): Record<string, string> =>
  JSON.parse(text || headersOfBuild() || '{}')
