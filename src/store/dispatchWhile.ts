import { DROPPED, readPhase } from './actionTypes'
import type { Action, Dispatch, RootState } from './types'

type Store = { dispatch: Dispatch; getState: () => RootState }

/**
 * Dispatches as long as the result is wanted. After that nothing reaches the reducers, whatever the
 * actions do: their requests end as dropped.
 */
export function dispatchWhile(isWanted: () => boolean, store: Store): Dispatch {
  const pass = store.dispatch as (action: unknown) => unknown

  const dispatch = ((action: unknown) => {
    if (typeof action === 'function') return action(dispatch, store.getState)
    if (isWanted()) return pass(action)

    const { request, phase } = readPhase((action as Action).type) ?? {}
    return request && phase !== 'PENDING' ? pass({ type: DROPPED(request) }) : undefined
  }) as Dispatch
  return dispatch
}
