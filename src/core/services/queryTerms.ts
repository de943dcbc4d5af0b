/** What callers ask a paged list for. Further sort terms may follow the first: "end,desc&sort=name". */
export type PageRequest = { page?: number; size?: number; sort?: string }

export const pageTerms = ({ page, size }: PageRequest, usualSize: number) => [
  `page=${page || 0}`,
  `size=${size || usualSize}`,
]

/** Ready-made criteria ("type=DEBIT&sort=date,desc"), and a page where one is wanted. */
export type ListOptions = { filters?: string; page?: number; size?: number }

/** The path with the options that are set; neither a page nor a size of 0 counts. */
export function withOptions(path: string, { filters, page, size }: ListOptions = {}) {
  const terms = [filters?.trim(), page && `page=${page}`, size && `size=${size}`].filter(Boolean)
  return terms.length ? `${path}?${terms.join('&')}` : path
}

/** The caller's sort goes out as built; without one the usual terms do. */
export const sortTerms = (sort: string | undefined, ...usual: string[]) =>
  (sort ? [sort] : usual).map((term) => `sort=${term}`)
