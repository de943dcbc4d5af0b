/** A new list of the given kind; slicing and filtering make plain arrays on the phones. */
export function listOf<List extends unknown[]>(
  Kind: new () => List,
  items: readonly List[number][],
): List {
  const list = new Kind()
  list.push(...items)
  return list
}
