import { queryText, type Query } from '../../foundation/http/encode'

/** What callers ask a paged list for. Further sort terms may follow the first: "end,desc&sort=name". */
export type PageRequest = { page?: number; size?: number; sort?: string }

export const pageTerms = ({ page, size }: PageRequest, usualSize: number) => ({
  page: page || 0,
  size: size || usualSize,
})

/** The caller's sort goes out as built; without one the usual terms do. */
export const sortTerms = (sort: string | undefined, ...usual: string[]) =>
  (sort ? [sort] : usual).map((term) => `sort=${term}`)

/** Ready-made criteria ("type=DEBIT&sort=date,desc"), and a page where one is wanted. */
export type ListOptions = { filters?: string; page?: number; size?: number }

/** Neither a page nor a size of 0 counts. */
export const listTerms = ({ filters = '', page, size }: ListOptions = {}): Query => [
  filters.trim(),
  { page: page || undefined, size: size || undefined },
]

/** Some lists are asked for with a "&" after each term, also the last. */
export function closedTerms(query: Query) {
  const text = queryText(query)
  return text && `${text}&`
}
