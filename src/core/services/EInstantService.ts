import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'
import type { EInstantGame } from '../models/EInstantGame'
import { HistoryEInstant } from '../models/HistoryEInstant'
import { HistoryEInstantGrouped } from '../models/HistoryEInstantGrouped'
import type { JackpotSeries } from '../models/VendorGame'

export type EInstantGamesOptions = {
  /** Ready-made criteria: "hideApp.equals=false&sort=gameOrder,asc". */
  filters?: string
  page?: number
  size?: number
}

const bets = 'einstant/api/v1/bet/transaction'

/** The rows of a page, and whether it is the last; nothing for an empty answer. */
async function fetchBets<Row, List>(
  url: string,
  page: number,
  size: number,
  toList: (rows: Row[]) => List,
) {
  const body = await API.get<{ content: Row[] } | undefined>({ url, query: { size, page } })
  if (!body) return {}
  return {
    historyEInstants: toList(body.content),
    eInstantsLastPage: body.content.length < size,
  }
}

/** The catalogue of digital instant games and the player's bets on them. */
export const EInstantService = {
  getEinstantBetHistory: (page: number, size: number) =>
    fetchBets(`${bets}/consolidated`, page, size, HistoryEInstantGrouped.JsonToEInstantsGrouped),

  getEinstantBetHistoryDetails: (gameId: number | string, page: number, size: number) =>
    fetchBets(`${bets}/game/${encodeValue(gameId)}`, page, size, HistoryEInstant.JsonToEInstants),

  getPlayStyles: () => API.get<{ playStyle: string }[]>({ url: 'einstant/api/play-styles' }),

  getPjpNames: () => API.get<{ pjps: JackpotSeries[] }>({ url: 'einstant/api/pjp/name' }),

  getGameThemes: () => API.get<{ theme: string }[]>({ url: 'einstant/api/game-themes' }),

  getGames({ filters = '', page, size }: EInstantGamesOptions = {}) {
    const query = [filters.trim() && filters, page && `page=${page}`, size && `size=${size}`]
      .filter(Boolean)
      .join('&')
    return API.get<EInstantGame[]>({ url: `einstant/api/games${query && `?${query}`}` })
  },
}
