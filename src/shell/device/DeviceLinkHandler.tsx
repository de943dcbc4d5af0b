import { useEffect } from 'react'
import { linkDevice } from '../../actions/device'
import { errorService } from '../../foundation/errorService'

type Props = {
  isLoggedIn: boolean
  /** The platform has been told of the device, and may have given it a key. */
  isRegistered: boolean
}

/** Tells the platform whose device this is, whenever the player has signed in. */
export function DeviceLinkHandler({ isLoggedIn, isRegistered }: Props) {
  useEffect(() => {
    if (isLoggedIn && isRegistered) linkDevice().catch(errorService.log)
  }, [isLoggedIn, isRegistered])

  return null
}
