import type { ApiRejection } from '../foundation/http/BaseAPI'
import { FAILURE, REQUEST } from './actionTypes'
import { sameChange } from './sameChange'

type Loading = { loading?: boolean; errorMessage?: unknown }

/** The one way in which slices tell that they load, and what went wrong. */
export function requestChanges<State extends Loading>(initialState: () => State) {
  /** The request has ended well. */
  const loaded = () =>
    ({ loading: false, errorMessage: initialState().errorMessage }) as Pick<State, keyof Loading>

  /** The given fields as they were at first. */
  function cleared<Field extends keyof State>(...fields: Field[]) {
    const initial = initialState()
    return Object.fromEntries(fields.map((field) => [field, initial[field]])) as Pick<State, Field>
  }

  /** A failure that also loses what the given fields held. */
  const failed =
    <Failure = ApiRejection>(...lost: (keyof State)[]) =>
    (_: State, errorMessage: Failure) =>
      ({ ...cleared(...lost), loading: false, errorMessage }) as Partial<State>

  return {
    loaded,
    cleared,
    failed,

    /** A success whose payload is the new value of a field. */
    storeIn:
      <Field extends keyof State>(field: Field) =>
      (_: State, payload: State[Field]) =>
        ({ ...loaded(), [field]: payload }) as Partial<State>,

    /**
     * Rows: `loading` while one of these requests runs, then its failure, or what a slice keeps of
     * it. Later rows win.
     */
    requestPhases: <Type extends string, Failure = ApiRejection>(
      types: readonly Type[],
      readFailure: (failure: Failure) => unknown = (failure) => failure,
    ) => ({
      ...sameChange(types.map(REQUEST<Type>), () => ({ loading: true }) as Partial<State>),
      ...sameChange(
        types.map(FAILURE<Type>),
        (_: State, failure: Failure) =>
          ({ loading: false, errorMessage: readFailure(failure) }) as Partial<State>,
      ),
    }),
  }
}
