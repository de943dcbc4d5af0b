import { canOpenExternally, openExternally } from '../../platform/device/externalUrls'
import { errorService } from '../errorService'

/** Opens a URL in another app. Does nothing if no app can open it. */
export async function openUrl(url: string) {
  try {
    if (await canOpenExternally(url)) await openExternally(url)
  } catch (error) {
    errorService.logException(error)
  }
}
