import { useEffect, useEffectEvent, useState } from 'react'
import { checkDownTimeServiceStatus, nothingDown } from '../actions/checkDownTimeServiceStatus'
import { useRepeat } from '../ui/returns/useRepeat'

const checkAgainMs = 30_000

/** What of the loyalty platform is down, as found when the caller was first drawn. */
export function UseLoyaltyServiceStatus() {
  const [status, setStatus] = useState(nothingDown)
  const isDown = status.isLoyaltyGatewayDown || status.isLoyaltyServiceDown

  const check = async () => setStatus(await checkDownTimeServiceStatus().catch(() => nothingDown))

  const begin = useEffectEvent(check)
  useEffect(() => void begin(), [])
  // The notice of an outage goes when the outage has ended, not when the app is started anew.
  useRepeat(check, isDown ? checkAgainMs : 0)

  return status
}
