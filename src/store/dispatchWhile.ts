import { DROPPED, readPhase } from './actionTypes'
import type { Action, Dispatch, RootState } from './types'

// Answers come late, when nobody may want them any more. What drops them:
// - `load` drops what a player has asked for once another one is there (`isStillWanted`). Nothing to do.
// - `useLoading` drops what a page has asked for once it is closed or asks anew. Nothing to do.
// - `whileSame` wraps an action that counts as long as a part of the state is the same: the reward that
//   is selected, say.
// - `dispatchWhile` is what these are made of, for any other condition.
// - `sameSession` is for the sign-in alone, where the same player may have signed in anew meanwhile.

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
