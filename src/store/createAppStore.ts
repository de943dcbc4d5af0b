import { applyMiddleware, legacy_createStore as createStore, type Middleware } from 'redux'
import { thunk } from 'redux-thunk'
import { AppEnvironment } from '../foundation/config/AppEnvironment'
import { actionLogger } from './middleware/actionLogger'
import { pendingResults } from './middleware/pendingResults'
import { restorable } from './storedSlices'
import { rootReducer } from './rootReducer'
import type { Dispatch, RootState } from './types'

export type AppStore = ReturnType<typeof createAppStore>

/** Further middleware sees the actions that reach the reducers. */
export function createAppStore(preloaded?: Partial<RootState>, extraMiddleware: Middleware[] = []) {
  const logger = AppEnvironment.DEBUG ? [actionLogger] : []
  return createStore(
    restorable(rootReducer),
    preloaded as RootState | undefined,
    applyMiddleware<Dispatch>(thunk, pendingResults, ...logger, ...extraMiddleware),
  )
}
