import { useEffect } from 'react'
import { hideSplash } from '../../platform/views/splash'
import { UnavailableModal } from './UnavailableModal'

/** All that there is of an app that could not be set up. */
export function SetupFailure({ onRetry }: { onRetry: () => void }) {
  // The splash screen would lie over the message.
  useEffect(hideSplash, [])

  return <UnavailableModal visible onRetry={onRetry} onHide={() => {}} />
}
