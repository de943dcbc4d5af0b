import { errorService } from '../foundation/errorService'
import { FAILURE, REQUEST, SUCCESS } from './actionTypes'
import type { Action, Dispatch, RequestType, RootState, SuccessOf, Thunk } from './types'

type Fetch<Value> = (dispatch: Dispatch, getState: () => RootState) => Promise<Value>

type Options = {
  /** What the request phase carries: an id, say. */
  request?: unknown
  /** What the failure phase carries in place of the error. */
  toFailure?: (error: unknown) => unknown
  /** Reports no failure: that of a refresh, say, which the next one makes up for. */
  isUnreported?: boolean
}

/** Takes a request through its phases. A failure is reported and dispatched, never thrown. */
export const load =
  <Type extends RequestType>(
    type: Type,
    fetch: Fetch<SuccessOf<Type>>,
    options?: Options,
  ): Thunk<Promise<void>> =>
  (dispatch) => {
    dispatch(phase(REQUEST(type), options?.request))
    return dispatch(loadQuietly(type, fetch, options))
  }

/** Leaves out the request phase, so that nothing shows that it loads. */
export const loadQuietly =
  <Type extends RequestType>(
    type: Type,
    fetch: Fetch<SuccessOf<Type>>,
    { toFailure = (error) => error, isUnreported }: Options = {},
  ): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const payload = await fetch(dispatch, getState)
      dispatch(phase(SUCCESS(type), payload))
    } catch (error) {
      if (!isUnreported) errorService.logException(error)
      dispatch(failure(type, toFailure(error)))
    }
  }

/** Tells that a request has failed, with the error as a `catch` has it. */
export const failure = (type: RequestType, error: unknown) => phase(FAILURE(type), error)

/** The types have been checked where the request was written; here they are all alike. */
const phase =
  (type: string, payload?: unknown): Thunk =>
  (dispatch) => {
    ;(dispatch as (action: Action) => unknown)({ type, payload })
  }
