import { constants } from '../../foundation/config/constants'
import { deviceInfo } from '../../platform/device/deviceInfo'

/** The build's extra headers for requests to the lottery's site, as JSON. */
export function getDefaultSiteHeaders() {
  const { HEADERS_ANDROID, HEADERS_IOS } = constants.WEBVIEW
  return deviceInfo.os === 'ios' ? HEADERS_IOS : HEADERS_ANDROID
}

/** Reads the extra headers for requests to the lottery's site. The default is the build's. */
export const readSiteHeaders = (json?: string): Record<string, string> =>
  JSON.parse(json || getDefaultSiteHeaders() || '{}')
