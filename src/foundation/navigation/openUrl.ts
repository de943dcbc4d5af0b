import { canOpen, open } from '../../platform/device/addresses'
import { errorService } from '../errorService'

/** Opens a URL in another app. Does nothing if no app can open it. */
export async function openUrl(url: string) {
  try {
    if (await canOpen(url)) await open(url)
  } catch (error) {
    errorService.logException(error)
  }
}
