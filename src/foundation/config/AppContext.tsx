import { createContext, useContext, useEffect, useState, type ReactNode } from 'react'
import { remoteConfig } from '../../platform/device/remoteConfig'
import { listFeatureFlags } from './listFeatureFlags'
import { RemoteConstants } from './RemoteConstants'

type RemoteValues = {
  barCodeScannerType?: string
  drawTicketTitle?: string
  enableFastPlay?: boolean
  /** The names of the features that are on. */
  authorizedFlags?: string[]
}

export type AppContextValue = RemoteValues & { fetchRemoteConstant?: () => void }

export const AppContext = createContext<AppContextValue>({})

export const useAppContext = () => useContext(AppContext)

/** Publishes what screens need to know of the remote configuration. */
export function AppContextProvider({ children }: { children?: ReactNode }) {
  const [values, setValues] = useState(readRemoteValues)
  const fetchRemoteConstant = () => setValues(updated)

  useEffect(() => {
    // After a second the refresh that the first reading started has ended.
    const timer = setTimeout(() => setValues(updated), 1000)
    return () => clearTimeout(timer)
  }, [])

  return <AppContext value={{ ...values, fetchRemoteConstant }}>{children}</AppContext>
}

/** Answers the same record while nothing has changed, so that nobody draws again for it. */
function updated(values: RemoteValues): RemoteValues {
  const now = readRemoteValues()
  return JSON.stringify(now) === JSON.stringify(values) ? values : now
}

function readRemoteValues(): RemoteValues {
  return {
    enableFastPlay: RemoteConstants.getValue('ENABLE_FAST_PLAY') === 'true',
    barCodeScannerType: remoteConfig.getString('BARCODE_SCANNER_TYPE'),
    drawTicketTitle: RemoteConstants.getValue('DRAW_TICKET_ENTRY_TAB_TITLE'),
    authorizedFlags: listFeatureFlags(RemoteConstants.getValue('FEATURE_FLAGS')),
  }
}
