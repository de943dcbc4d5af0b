import { dispatchWhile } from './dispatchWhile'
import type { RootState, Thunk } from './types'

/** Runs an action whose answers count only as long as the state still says what it says now. */
export const whileSame =
  <Result>(read: (state: RootState) => unknown, action: Thunk<Result>): Thunk<Result> =>
  (dispatch, getState) => {
    const begun = read(getState())
    const isCurrent = () => read(getState()) === begun
    return dispatchWhile(isCurrent, { dispatch, getState })(action)
  }
