import { useEffect } from 'react'
import { DeviceService } from '../../core/device/DeviceService'
import { errorService } from '../../foundation/errorService'
import { DeviceRegistrationInternal } from '../../foundation/http/DeviceRegistrationInternal'

type Props = {
  isLoggedIn: boolean
  /** The platform has been told of the device, and may have given it a key. */
  isRegistered: boolean
}

/** Tells the platform whose device this is, whenever the player has signed in. */
export function DeviceLinkHandler({ isLoggedIn, isRegistered }: Props) {
  useEffect(() => {
    const { deviceKey, deviceId } = DeviceRegistrationInternal.device ?? {}
    if (!isLoggedIn || !isRegistered || !deviceKey || !deviceId) return
    DeviceService.linkDevice({ deviceKey, deviceId }).catch(errorService.log)
  }, [isLoggedIn, isRegistered])

  return null
}
