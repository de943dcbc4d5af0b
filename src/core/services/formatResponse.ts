import { fetchPage } from './fetchRows'
import { recountWithoutFeatured, pickPageInfo, recountPages } from './page'

/**
 * Loads a page of a list. Returns the back end's page count if the caller passes the parameters of
 * the query, which `url` also contains. Otherwise, computes the count.
 */
export async function formatResponse<Row, Model = Row>(
  url: string,
  queryParameters?: readonly string[],
  toModels?: (rows: Row[]) => Model[],
) {
  const body = await fetchPage<Row>({ url })
  const countPages = queryParameters?.length
    ? pickPageInfo
    : body.first
      ? recountPages
      : recountWithoutFeatured

  const content = toModels ? toModels(body.content) : (body.content as unknown as Model[])
  return { content, page: countPages(body) }
}
