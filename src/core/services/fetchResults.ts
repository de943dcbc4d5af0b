import { API } from '../../foundation/http/API'
import type { ApiRequests } from '../../foundation/http/BaseAPI'
import type { DrawResult } from '../models/games/DrawResult'
import { rowsOf, unreadable } from './fetchRows'
import { oneLessPageCount, type PageBody } from './page'

/** A page of held drawings, and the first of them also by itself, if there is one. */
export async function fetchResults(request: ApiRequests['get']) {
  const body = await API.get<PageBody<DrawResult> | undefined>(request)
  if (!body) throw unreadable()
  const content = rowsOf(body.content)
  const recentDraw: Partial<DrawResult> = content[0] ?? {}
  return { recentDraw, content, page: oneLessPageCount(body) }
}
