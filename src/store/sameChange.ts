/** One change for several action types, as rows for the table of a reducer. */
export const sameChange = <Change>(types: readonly string[], change: Change) =>
  Object.fromEntries(types.map((type) => [type, change]))
