/** A numbered enumeration that also gives the name of each number. */
export function numbered<const Names extends Record<string, number>>(numbers: Names) {
  const names = Object.entries(numbers).map(([name, number]) => [number, name])
  return { ...numbers, ...Object.fromEntries(names) } as Names & {
    readonly [Name in keyof Names as Names[Name]]: Name
  }
}

/** The numbers of such an enumeration. */
export type NumberIn<Enumeration> = Extract<Enumeration[keyof Enumeration], number>

/** The names of such an enumeration, as the back end writes them. */
export type NameIn<Enumeration> = Extract<keyof Enumeration, string>
