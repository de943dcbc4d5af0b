import { fetchPage } from './fetchRows'
import { oneLessPageCount, pageAsSent, plainPageCount } from './page'

/**
 * One page of a list. The page count is worked out here unless the caller names the terms of the
 * query, which the path already holds: then the server's own count stands.
 */
export async function formatResponse<Row, Model = Row>(
  url: string,
  queryTerms?: readonly string[],
  toModels?: (rows: Row[]) => Model[],
) {
  const body = await fetchPage<Row>({ url })
  const countPages = queryTerms?.length
    ? pageAsSent
    : body.first
      ? plainPageCount
      : oneLessPageCount

  const content = toModels ? toModels(body.content) : (body.content as unknown as Model[])
  return { content, page: countPages(body) }
}
