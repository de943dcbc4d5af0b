import type { Action } from './createReducer'
import type { FilterAction } from './filters/filterActions'
import type { OtherPayloads } from './otherActions'
import type { RootState, SlicePayloads } from './rootReducer'

export type { Action, RootState }

// Each table is worked out once, as a record by type: look-ups in it cost the compiler nothing.

type KnownPayloads = SlicePayloads & OtherPayloads

/** What the success of a request hands to the reducers, by the type of the request. */
type Successes = {
  [
    Type in keyof KnownPayloads as Type extends `${infer Request}_FULFILLED` ? Request : never
  ]: KnownPayloads[Type]
}

/** A type that runs through the phases of a request. */
export type RequestType = keyof Successes

export type SuccessOf<Type extends RequestType> = Successes[Type]

type Phases = `${RequestType}_PENDING` | `${RequestType}_REJECTED`

/** What the actions carry, by their type: collected from the slices, which read it. */
export type ActionPayloads = {
  [Type in keyof KnownPayloads | Phases]: Type extends keyof KnownPayloads
    ? KnownPayloads[Type]
    : unknown
}

export type ActionType = keyof ActionPayloads

/** An action whose payload the reducers don't look at may carry any, or none. */
type Actions = {
  [Type in ActionType]: { type: Type } & (unknown extends ActionPayloads[Type]
    ? { payload?: unknown }
    : undefined extends ActionPayloads[Type]
      ? { payload?: ActionPayloads[Type] }
      : { payload: ActionPayloads[Type] })
}

export type ActionOf<Type extends ActionType> = Actions[Type]

/** An asynchronous action: `dispatch` runs it and answers its result. */
export type Thunk<Result = void> = (dispatch: Dispatch, getState: () => RootState) => Result

export type Dispatch = {
  <Result>(action: Thunk<Result>): Result
  /** Runs a pending result through its phases; a failure is the dispatcher's to catch. */
  <Type extends RequestType, Value extends SuccessOf<Type>>(action: {
    type: Type
    payload: Promise<Value>
  }): Promise<Value>
  (action: FilterAction): FilterAction
  <Type extends ActionType>(action: { type: Type } & ActionOf<Type>): ActionOf<Type>
}
