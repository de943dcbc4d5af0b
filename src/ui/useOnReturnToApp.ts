import { useEffect, useEffectEvent } from 'react'
import { appState } from '../platform/device/appState'

/** Runs a task once the player comes back to the app, if he has left it while this was switched on. */
export function useOnReturnToApp(isOn: boolean, task: () => void) {
  const run = useEffectEvent(task)

  useEffect(() => {
    if (!isOn) return
    // The system's question for the camera ends as an absence does: it began before.
    let hasLeft = false
    return appState.subscribe((state) => {
      if (state !== 'active') hasLeft = true
      else if (hasLeft) run()
    })
  }, [isOn])
}
