import { API } from '../../foundation/http/API'
import type { ApiRequests } from '../../foundation/http/BaseAPI'
import type { PageBody } from './page'

export const unreadable = () => new Error('The answer could not be read. Please try again later.')

/** The rows of a list that a back end answers. Where it has none, it may write null or nothing. */
export function rowsOf<Row>(list: readonly Row[] | null | undefined): Row[] {
  if (!Array.isArray(list ?? [])) throw unreadable()
  return (list ?? []).filter((row) => (row ?? null) !== null)
}

export const fetchRows = async <Row>(request: ApiRequests['get']) =>
  rowsOf(await API.get<Row[] | null | undefined>(request))

/** The rows of a page, which always has some content. */
export function contentOf<Row>(body: { content?: readonly Row[] | null }): Row[] {
  if (body.content === undefined) throw unreadable()
  return rowsOf(body.content)
}

export async function fetchPage<Row>(request: ApiRequests['get']): Promise<PageBody<Row>> {
  const body = await API.get<PageBody<Row> | null | undefined>(request)
  if (!body) throw unreadable()
  return { ...body, content: contentOf(body) }
}
