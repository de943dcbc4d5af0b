export type Action = { type: string; payload?: unknown }

/** What an action changes: the fields with their new values. */
type Change<State> = (state: State, payload: never) => Partial<State>

/**
 * A reducer written as a table from action type to the fields that it changes. An action that the
 * table doesn't know, and one whose change is empty, leave the slice the same object. The initial
 * state as a change takes the place of the whole slice.
 */
export function createReducer<State extends object>(
  initialState: () => State,
  changes: Record<string, Change<State>>,
) {
  const table = new Map(Object.entries(changes))

  return (state: State | undefined, { type, payload }: Action): State => {
    const change = table.get(type)
    if (change === initialState) return initialState()

    const current = state ?? initialState()
    const changed = change?.(current, payload as never)
    return changed && Object.keys(changed).length > 0 ? { ...current, ...changed } : current
  }
}
