import type { Action } from './createReducer'
import type { RootState } from './rootReducer'

export type { Action, RootState }

/** An asynchronous action: `dispatch` runs it and answers its result. */
export type Thunk<Result = void> = (dispatch: Dispatch, getState: () => RootState) => Result

export type Dispatch = {
  <Result>(action: Thunk<Result>): Result
  /** Runs a pending result through its phases; a failure is the dispatcher's to catch. */
  <Value>(action: { type: string; payload: Promise<Value> }): Promise<Value>
  (action: Action): Action
}
