import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'
import type { EInstantGame } from '../models/games/EInstantGame'
import { HistoryEInstant } from '../models/history/HistoryEInstant'
import { HistoryEInstantGrouped } from '../models/history/HistoryEInstantGrouped'
import type { JackpotSeries } from '../models/games/VendorGame'
import { withOptions, type ListOptions } from './queryTerms'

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

  getGames: (options?: ListOptions) =>
    API.get<EInstantGame[]>({ url: withOptions('einstant/api/games', options) }),
}
