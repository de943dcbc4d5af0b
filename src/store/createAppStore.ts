import {
  applyMiddleware,
  legacy_createStore as createStore,
  type Middleware,
  type Store,
} from 'redux'
import { thunk } from 'redux-thunk'
import { AppEnvironment } from '../foundation/config/AppEnvironment'
import { forgetful } from './forgetPlayer'
import { actionLogger } from './middleware/actionLogger'
import { droppedRequests } from './middleware/droppedRequests'
import { pendingResults } from './middleware/pendingResults'
import { rootReducer } from './rootReducer'
import { restorable } from './storedSlices'
import type { Action, Dispatch, RootState } from './types'

/** A store whose `dispatch` takes only actions that the reducers know, with what they carry. */
export type AppStore = Omit<Store<RootState, Action>, 'dispatch'> & { dispatch: Dispatch }

/** Further middleware sees the actions that reach the reducers. */
export function createAppStore(
  preloaded?: Partial<RootState>,
  extraMiddleware: Middleware[] = [],
): AppStore {
  const logger = AppEnvironment.DEBUG ? [actionLogger] : []
  return createStore(
    restorable(forgetful(rootReducer)),
    preloaded as RootState | undefined,
    applyMiddleware<Dispatch>(
      thunk,
      pendingResults,
      droppedRequests,
      ...logger,
      ...extraMiddleware,
    ),
  )
}
