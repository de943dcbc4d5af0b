import type { Middleware } from 'redux'
import { FAILURE, REQUEST, SUCCESS } from '../actionTypes'
import type { Action } from '../createReducer'

/**
 * Runs an action whose payload is a pending result through its three phases. The dispatcher gets
 * the result back and must expect its failure.
 */
export const pendingResults: Middleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    const { type, payload } = action as Action
    if (!isPending(payload)) return next(action)

    dispatch({ type: REQUEST(type) })
    // Both handlers in one `then`: an error thrown while the success is reduced is no failure.
    return payload.then(
      (value) => {
        dispatch({ type: SUCCESS(type), payload: value })
        return value
      },
      (error: unknown) => {
        dispatch({ type: FAILURE(type), payload: error })
        throw error
      },
    )
  }

const isPending = (payload: unknown): payload is Promise<unknown> =>
  typeof (payload as Promise<unknown> | undefined)?.then === 'function'
