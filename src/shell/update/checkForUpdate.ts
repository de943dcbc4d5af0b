import { RemoteConstants } from '../../foundation/config/RemoteConstants'
import { createValue } from '../../foundation/createValue'
import { errorService } from '../../foundation/errorService'
import { open } from '../../platform/device/addresses'
import { deviceInfo } from '../../platform/device/deviceInfo'

export const showAppUpdate = createValue(false)

const ofSystem = (name: 'LATEST_BUILD' | 'DOWNLOAD_URL') =>
  RemoteConstants.getValue(`${deviceInfo.os === 'android' ? 'ANDROID' : 'IOS'}_${name}`) ?? ''

/** Finds out whether there is a newer version of the app. */
export function checkForUpdate() {
  const [latest, installed] = [ofSystem('LATEST_BUILD'), deviceInfo.buildNumber].map((build) =>
    Number.parseInt(build, 10),
  )
  // The comparison is never true for what isn't a number.
  if (latest! > installed!) showAppUpdate.set(true)
}

/** Shows the app in its store. */
export const onUpdate = () => void open(ofSystem('DOWNLOAD_URL')).catch(errorService.logException)

export const onDismissUpdateAppModal = () => showAppUpdate.set(false)
