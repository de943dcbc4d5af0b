type Numbers = Record<string, number>

/** A numbered enumeration that also gives the name of each number. */
export function numbered<const Names extends Numbers>(numbers: Names) {
  const names = Object.entries(numbers).map(([name, number]) => [number, name])
  return { ...numbers, ...Object.fromEntries(names) } as Names & {
    readonly [Name in keyof Names as Names[Name]]: Name
  }
}
