type Named = { name: string }

/** The items whose name holds the text. */
export const filterNamed = <Item extends Named>(items: readonly Item[], text: string) =>
  items.filter(({ name }) => normalize(name).includes(normalize(text)))

/** The item that a text names: in full, or by its code, as the two letters of a state. */
export function findNamed<Item extends Named>(
  items: readonly Item[],
  text: string,
  codeOf?: (item: Item) => string | undefined,
) {
  const wanted = normalize(text)
  if (!wanted) return undefined
  return (
    items.find(({ name }) => normalize(name) === wanted) ??
    items.find((item) => normalize(codeOf?.(item)) === wanted)
  )
}

const normalize = (text = '') => text.trim().toLowerCase()
