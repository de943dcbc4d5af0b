import type { Middleware } from 'redux'
import { readPhase } from '../actionTypes'
import type { Action } from '../createReducer'

/** A dropped request ends quietly while the same one runs anew: its slice still loads. */
export const droppedRequests: Middleware = () => {
  const underWay = new Map<string, number>()

  return (next) => (action) => {
    const { request, phase } = readPhase((action as Action).type) ?? {}
    if (!request) return next(action)

    const others = underWay.get(request) ?? 0
    const count = phase === 'PENDING' ? others + 1 : Math.max(0, others - 1)
    underWay.set(request, count)
    return phase === 'DROPPED' && count > 0 ? action : next(action)
  }
}
