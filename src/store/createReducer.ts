import { DROPPED, readPhase } from './actionTypes'

export type Action = { type: string; payload?: unknown }

type Change<State, Result> = (state: State, payload: never) => Result

/** What an action changes: the fields with their new values, or the slice as a whole. */
type Row<State> = Change<State, Partial<State>> | { replaceBy: Change<State, State> }

/** What the actions of a table carry; `unknown` where the reducer doesn't look at it. */
type PayloadsOf<Table> = { [Type in keyof Table]: PayloadOf<Table[Type]> }

type PayloadOf<Entry> = Entry extends { replaceBy: infer Make }
  ? PayloadOf<Make>
  : Entry extends (state: never, payload: infer Payload) => unknown
    ? Payload
    : never

/** Reduces one slice. `payloads` is there for the compiler alone, which checks the actions by it. */
export type SliceReducer<State, Payloads> = {
  (state: State | undefined, action: Action): State
  readonly payloads?: Payloads
}

/**
 * A reducer written as a table from action type to what changes. An action that the table doesn't
 * know, and one whose change is empty, leave the slice the same object.
 */
export function createReducer<State extends object, Table extends Record<string, Row<State>>>(
  initialState: () => State,
  changes: Table,
): SliceReducer<State, PayloadsOf<Table>> {
  const table = new Map<string, Row<State>>(Object.entries(changes))
  for (const [type, start] of Object.entries(changes)) {
    const { request, phase } = readPhase(type) ?? {}
    if (request && phase === 'PENDING' && typeof start === 'function') {
      table.set(DROPPED(request), (state) => switchedOff(start(state, undefined as never)))
    }
  }

  return (state = initialState(), { type, payload }) => {
    const row = table.get(type)
    if (!row) return state
    if (typeof row !== 'function') return row.replaceBy(state, payload as never)

    const changed = row(state, payload as never)
    return Object.keys(changed).length > 0 ? { ...state, ...changed } : state
  }
}

/** A dropped request takes back what its start has switched on, such as `loading`. */
const switchedOff = <State>(started: Partial<State>) =>
  Object.fromEntries(
    Object.entries(started).flatMap(([field, value]) => (value === true ? [[field, false]] : [])),
  ) as Partial<State>
