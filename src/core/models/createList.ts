/** Creates a list of the given class, as `slice` and `filter` return plain arrays on phones. */
export function createList<List extends unknown[]>(
  ListClass: new () => List,
  items: readonly List[number][],
): List {
  const list = new ListClass()
  list.push(...items)
  return list
}
