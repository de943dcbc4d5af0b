type Value = string | number | boolean

/** Names and values. A list goes out as "1,2", an absent value not at all. */
export type QueryValues = Record<string, Value | readonly Value[] | null | undefined>

/** Texts among the records are ready-made, as filters and sorts are, and go out as they stand. */
export type Query = QueryValues | readonly (QueryValues | string)[]

/** What follows the "?" of an address. */
export const queryText = (query: Query) =>
  [query]
    .flat()
    .map((part) => (typeof part === 'string' ? part : termsOf(part)))
    .filter(Boolean)
    .join('&')

const termsOf = (values: QueryValues) =>
  Object.entries(values)
    .filter((entry): entry is [string, Value | Value[]] => (entry[1] ?? null) !== null)
    .map(([name, value]) => `${encodeValue(name)}=${[value].flat().map(encodeValue).join(',')}`)
    .join('&')

/** For the paths of a service: at`rewards/${id}/redeem` keeps each value one part of the path. */
export const pathsBelow =
  (base: string) =>
  (texts: TemplateStringsArray, ...values: Value[]) =>
    `${base}/${String.raw({ raw: texts }, ...values.map(encodeValue))}`

/** A list that may be written as text: "1,5". */
export const asList = (values: Value | readonly Value[]) => String(values).split(',')

const encodeValue = (value: Value) =>
  // Half of a character, as a cut text may end in, can't be encoded.
  encodeURIComponent(String(value).replace(/\p{Surrogate}/gu, '\uFFFD'))
