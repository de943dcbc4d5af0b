/** The query with a game left out, if there is one to leave out. */
export const withoutGame = (query: string, id?: number) =>
  [query, id && `id.notIn=${id}`].filter(Boolean).join('&')
