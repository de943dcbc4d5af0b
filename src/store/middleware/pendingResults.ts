import type { Middleware } from 'redux'
import { DROPPED, FAILURE, REQUEST, SUCCESS } from '../actionTypes'
import type { Action } from '../createReducer'
import { isStillWanted } from '../isStillWanted'

/**
 * Runs an action whose payload is a pending result through its three phases. The dispatcher gets
 * the result back and must expect its failure.
 */
export const pendingResults: Middleware = (store) => (next) => (action) => {
  const { type, payload } = action as Action
  if (!isPending(payload)) return next(action)

  const { dispatch } = store
  const isWanted = isStillWanted(type, () => store.getState())
  const end = (phase: string, result: unknown) => {
    const counts = isWanted()
    dispatch(counts ? { type: phase, payload: result } : { type: DROPPED(type) })
    return counts
  }

  dispatch({ type: REQUEST(type) })
  // Both handlers in one `then`: an error thrown while the success is reduced is no failure.
  return payload.then(
    (value) => {
      end(SUCCESS(type), value)
      return value
    },
    (error: unknown) => {
      if (end(FAILURE(type), error)) throw error
    },
  )
}

const isPending = (payload: unknown): payload is Promise<unknown> =>
  typeof (payload as Promise<unknown> | undefined)?.then === 'function'
