import { useEffect, useState } from 'react'
import { reachability } from '../../platform/reachability'

/** Whether the device has surely no connection. */
export function useIsOffline() {
  const [isOffline, setOffline] = useState(false)

  useEffect(() => {
    let isThere = true
    const tell = (isConnected?: boolean) => isThere && setOffline(isConnected === false)
    const stop = reachability.subscribe(tell)
    void reachability.query().then(tell, () => undefined)
    return () => {
      isThere = false
      stop()
    }
  }, [])

  return isOffline
}
