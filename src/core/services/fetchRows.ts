import { API } from '../../foundation/http/API'
import type { ApiRequests } from '../../foundation/http/BaseAPI'
import type { PageBody } from './page'

export const unreadable = () => new Error('The answer could not be read. Please try again later.')

/** The rows of a list that a back end answers; where it has none, it may send nothing. */
export function rowsOf<Row>(list: readonly Row[] = []): Row[] {
  if (!Array.isArray(list)) throw unreadable()
  return [...list]
}

type Content<Row> = { content?: readonly Row[] | null; totalElements?: number }

/** The rows of a page. Only one that says so has none: by its count, or by null. */
export function contentOf<Row>({ content, totalElements }: Content<Row>): Row[] {
  if (content === undefined && totalElements !== 0) throw unreadable()
  return rowsOf(content ?? undefined)
}

/** The rows of a list. Some back ends send a page where a list is enough. */
export async function fetchRows<Row>(request: ApiRequests['get']): Promise<Row[]> {
  const answer = (await API.get<Row[] | Content<Row> | null | undefined>(request)) ?? []
  return Array.isArray(answer) ? rowsOf(answer) : contentOf(answer)
}

export async function fetchPage<Row>(request: ApiRequests['get']): Promise<PageBody<Row>> {
  const body = await API.get<PageBody<Row> | undefined>(request)
  if (!body) throw unreadable()
  return { ...body, content: contentOf(body) }
}
