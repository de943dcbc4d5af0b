import type { ThunkAction, ThunkDispatch } from 'redux-thunk'
import type { Action } from './createReducer'
import type { RootState } from './rootReducer'

export type { Action, RootState }
export type Dispatch = ThunkDispatch<RootState, undefined, Action>
/** An asynchronous action: `dispatch` runs it and answers its result. */
export type Thunk<Result = void> = ThunkAction<Result, RootState, undefined, Action>
