import { constants } from '../../foundation/config/constants'
import type { SitePageParams } from '../../foundation/navigation/SitePageParams'
import { deviceInfo } from '../../platform/deviceInfo'

const { HEADERS_ANDROID, HEADERS_IOS } = constants.WEBVIEW

/** The extra headers of requests to the lottery's site, as JSON text. */
export const headers = deviceInfo.os === 'ios' ? HEADERS_IOS : HEADERS_ANDROID

/** What a page of the lottery's site opens with. */
export const webPage: SitePageParams = { headers, showNavigation: true }
