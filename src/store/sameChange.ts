/** One change for several action types, as rows for the table of a reducer. */
export const sameChange = <const Type extends string, Change>(
  types: readonly Type[],
  change: Change,
) => Object.fromEntries(types.map((type) => [type, change])) as Record<Type, Change>
