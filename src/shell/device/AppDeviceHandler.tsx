import { useEffect, useEffectEvent, type ReactNode } from 'react'
import { registerDevice } from '../../actions/device'
import { afterFirstScreen } from '../afterFirstScreen'

type Props = { onReady: () => void; children?: ReactNode }

/** Registers the device once, whatever comes of it. */
export function AppDeviceHandler({ onReady, children }: Props) {
  const tellReady = useEffectEvent(onReady)

  useEffect(() => {
    void afterFirstScreen()
      .then(registerDevice)
      .then(() => tellReady())
  }, [])

  return children
}
