import type { Activity } from '../../core/models/loyalty/Activity'
import { constants } from '../../foundation/config/constants'
import { deviceInfo } from '../../platform/deviceInfo'
import { isWebAddress } from './isWebAddress'

/** The address of what an activity shows inside the app. Android has no view for documents. */
export function pageOf({ redirect_url, isDocument }: Activity) {
  if (!isWebAddress(redirect_url)) throw new Error('Not the address of a web page')
  const viewer = constants.DOCUMENT_VIEWER_URL
  if (!isDocument || deviceInfo.os !== 'android' || !viewer) return redirect_url
  return `${viewer}?embedded=true&url=${encodeURIComponent(redirect_url)}`
}
