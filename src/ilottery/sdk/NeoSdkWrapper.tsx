import { useEffect, useEffectEvent, useState } from 'react'
import { NeoGamesSDK } from '../../core/sdk/NeoGamesSDK'
import { isSdkWanted } from '../../foundation/config/isSdkWanted'
import { errorService } from '../../foundation/errorService'
import { inTime } from '../../platform/inTime'

type Props = {
  /** The player's session with the vendor. */
  userKey?: string
  userToken?: string
  /** Called after each set-up, whether the vendor's screens can be used or not. */
  onSdkSetup: () => void
}

/** Sets up the iLottery vendor's own screens, and signs the player in to them. */
export function NeoSdkWrapper({ userKey, userToken, onSdkSetup }: Props) {
  const [isUsed, setUsed] = useState(isSdkWanted)
  const [sdkReady, setSdkReady] = useState(false)
  const tellSetup = useEffectEvent(onSdkSetup)

  useEffect(() => {
    NeoGamesSDK.setUseNeoSDK(isUsed)
    const setup = NeoGamesSDK.setupSdk()
      .catch(errorService.logException)
      .then(() => setSdkReady(NeoGamesSDK.isNeoSDKAvailable()))
    // The app waits for this, but not for ever.
    inTime(setup)
      .catch(errorService.logException)
      .finally(() => tellSetup())
  }, [isUsed])

  useEffect(() => {
    const timer = setTimeout(() => setUsed(isSdkWanted()), 1000)
    return () => clearTimeout(timer)
  }, [isUsed])

  useEffect(() => {
    if (userKey && userToken) void NeoGamesSDK.setSession(userKey, userToken)
    else void NeoGamesSDK.clearSession()
  }, [userKey, userToken, sdkReady])

  return null
}
