/** What callers ask a paged list for. Further sort terms may follow the first: "end,desc&sort=name". */
export type PageRequest = { page?: number; size?: number; sort?: string }

export const pageTerms = ({ page, size }: PageRequest, usualSize: number) => [
  `page=${page || 0}`,
  `size=${size || usualSize}`,
]

/** The caller's sort goes out as built; without one the usual terms do. */
export const sortTerms = (sort: string | undefined, ...usual: string[]) =>
  (sort ? [sort] : usual).map((term) => `sort=${term}`)
