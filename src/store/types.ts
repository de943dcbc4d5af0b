import type { Action } from './createReducer'
import type { FilterPayloads } from './filters/filterActions'
import type { OtherPayloads } from './otherActions'
import type { RootState, SlicePayloads } from './rootReducer'

export type { Action, RootState }

/** What the actions carry that somebody reads, or that leave the app. */
type KnownPayloads = SlicePayloads & FilterPayloads & OtherPayloads

type BaseOf<Type> = Type extends `${infer Base}_FULFILLED` ? Base : never

/** A type that runs through the phases of a request. */
export type RequestType = BaseOf<keyof KnownPayloads>

/** What the actions carry, by their type: collected from the slices, which read it. */
export type ActionPayloads = KnownPayloads & {
  [Type in RequestType as `${Type}_PENDING` | `${Type}_REJECTED`]: unknown
}

export type ActionType = keyof ActionPayloads

/** An action whose payload the reducers don't look at may carry any, or none. */
export type ActionOf<Type extends ActionType> = {
  type: Type
} & (unknown extends ActionPayloads[Type]
  ? { payload?: unknown }
  : undefined extends ActionPayloads[Type]
    ? { payload?: ActionPayloads[Type] }
    : { payload: ActionPayloads[Type] })

/** What the success of a request hands to the reducers. */
export type SuccessOf<Type extends RequestType> = ActionPayloads[`${Type}_FULFILLED` &
  keyof ActionPayloads]

/** An asynchronous action: `dispatch` runs it and answers its result. */
export type Thunk<Result = void> = (dispatch: Dispatch, getState: () => RootState) => Result

export type Dispatch = {
  <Result>(action: Thunk<Result>): Result
  /** Runs a pending result through its phases; a failure is the dispatcher's to catch. */
  <Type extends RequestType, Value extends SuccessOf<Type>>(action: {
    type: Type
    payload: Promise<Value>
  }): Promise<Value>
  <Type extends ActionType>(action: ActionOf<Type>): ActionOf<Type>
}
