import { useEffectEvent, useLayoutEffect, useState } from 'react'
import { errorService } from '../foundation/errorService'

/** Runs a set-up once and tells whether it has ended. The app opens even when a step fails. */
export function useSetup(setup: () => Promise<void>) {
  const [isReady, setReady] = useState(false)
  const run = useEffectEvent(setup)

  // A layout effect doesn't wait for the empty screen to be painted.
  useLayoutEffect(() => {
    run()
      .catch(errorService.logException)
      .finally(() => setReady(true))
  }, [])

  return isReady
}
