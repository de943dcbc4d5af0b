import { coreConfig } from '../../foundation/config/coreConfig'
import { API } from '../../foundation/http/API'
import { encodeList, encodeValue } from '../../foundation/http/encode'
import { Game, type GameRecord } from '../models/games/Game'
import type { GameTag, GameTagType, GameType } from '../models/games/GameMeta'
import type { GamePrize, UnclaimedPrizes } from '../models/games/GamePrize'
import { oneLessPageCount, pageAsSent, type PageBody } from './page'

/** One id, or several as a list or as text ("1,5"). */
type Ids = number | string | readonly (number | string)[]

const base = 'game/api'
const playerBase = 'game/player/api'
const published = `${base}/published-games`

const get = <Body>(url: string) => API.get<Body>({ url })

/** Without types of its own, a request asks for instant games, unless players filter by type. */
function typesQuery(gameTypes: Ids = '') {
  const { showGameTypeFilter, instantGameType } = coreConfig.internalConfig
  const types = String(gameTypes) || (showGameTypeFilter ? '' : instantGameType)
  return `gameTypeId.in=${encodeList(types)}`
}

/** Ready-made sort text may hold several terms ("gameId,desc&sort=playBegin,desc"). */
const sortQuery = (sort = 'lastModifiedDate,desc') => (sort ? `sort=${sort}&` : '')

const numberQuery = (name: string, value?: number) => (value ? `${name}=${value}&` : '')

const drawQuery = (size?: number, page?: number, sort?: string) =>
  sortQuery(sort || 'end,desc&sort=name,asc') + numberQuery('page', page) + `size=${size ?? ''}&`

async function getFeaturedGame(gameTypes?: Ids, sortText?: string, extraQuery = '') {
  const sort = sortText || '&sort=lastModifiedDate,desc'
  const { content } = await get<PageBody<GameRecord>>(
    `${published}?${typesQuery(gameTypes)}${extraQuery}&page=0&size=1${sort}`,
  )
  const [first] = content ?? []
  return { parsedGame: (first ? Game.JsonToGame(first) : {}) as Partial<Game> }
}

/** A page of games. The featured game is left out unless a filter applies. */
async function getPublishedGames(
  page?: number,
  size?: number,
  sort?: string,
  filterQuery = '',
  gameTypes?: Ids,
  excludeFeatured = !filterQuery,
) {
  const rest =
    sortQuery(sort) +
    `excludeFeatured=${excludeFeatured}&` +
    numberQuery('size', size) +
    numberQuery('page', page)

  const filtered = `${filterQuery}&${rest}`
  const query = excludeFeatured
    ? `${typesQuery(gameTypes)}&${rest}`
    : filtered.includes('gameTypeId.in=')
      ? filtered
      : `${typesQuery(gameTypes)}&${filtered}`

  const body = await get<PageBody<GameRecord>>(`${published}?${query}`)
  return {
    parsedGames: Game.JsonToGames(body.content),
    page: excludeFeatured ? oneLessPageCount(body) : pageAsSent(body),
  }
}

/** The catalogue of games and all that describes a game. */
export const gamesCatalogue = {
  getFeaturedGame,
  getPublishedGames,

  async getPublishedGamesByIds(ids: Ids) {
    const body = await get<PageBody<GameRecord>>(`${published}?id.in=${encodeList(ids)}`)
    return { parsedGames: Game.JsonToGames(body.content), page: pageAsSent(body) }
  },

  async getPublishedGamesByGameIds(gameNumbers: Ids) {
    const url = `${published}?gameId.in=${encodeList(gameNumbers)}`
    return Game.JsonToGames((await get<PageBody<GameRecord>>(url)).content)
  },

  getGameRetailPrices: () => get<number[]>(`${published}/price-points`),
  getGameTypes: () => get<GameType[]>(`${base}/game-types`),
  getGameTagTypes: () => get<GameTagType[]>(`${base}/game-tag-types`),
  getGameTags: () => get<GameTag[]>(`${base}/game-tags`),

  getPublishedGame: async (id: number | string) =>
    Game.JsonToGame(await get<GameRecord>(`${published}/${encodeValue(id)}`)),

  getPrizesForGame: (id: number | string) =>
    get<GamePrize[]>(`${published}/${encodeValue(id)}/prizes`),

  getDrawsForGame: (id: number | string, size?: number, page?: number, sort?: string) =>
    get(`${published}/${encodeValue(id)}/draws?${drawQuery(size, page, sort)}`),

  async getPromotionsForGame(id: number | string, size?: number, page?: number, sort?: string) {
    const query = drawQuery(size, page, sort)
    const url = `${playerBase}/games/${encodeValue(id)}/promotions?${query}`
    const body = await get<PageBody<unknown>>(url)
    return { content: body.content, page: oneLessPageCount(body) }
  },

  getActiveDrawsForGame: (id: number | string) =>
    get<unknown[]>(`${playerBase}/games/${encodeValue(id)}/draws`),

  getAllDrawIdsForGame: (id: number | string) =>
    get<number[]>(`${playerBase}/games/${encodeValue(id)}/draw-ids`),

  getSecondChanceEligibleGames: () =>
    get<{ eligibleInstantGames?: GameRecord[]; eligibleLottoGames?: GameRecord[] }>(
      `${playerBase}/eligible-games`,
    ),

  getRelatedGames: async (id: number | string, count: number) =>
    Game.JsonToRelatedGames(
      await get<GameRecord[]>(`${published}/${encodeValue(id)}/related-games/${count}`),
    ),

  getAllRelatedGames: async (id: number | string) =>
    Game.JsonToRelatedGames(
      await get<GameRecord[]>(`${published}/${encodeValue(id)}/related-games`),
    ),

  getEligibleGamesForDraw: async (drawId: number | string) =>
    Game.JsonToGames(await get<GameRecord[]>(`${base}/draws/${encodeValue(drawId)}/games`)),

  getGamesByIds: (gameNumbers: Ids) =>
    get<GameRecord[]>(`${base}/games-by-ids?ids=${encodeList(gameNumbers)}`),

  getGameUnclaimedPrizesByGameTypes: (gameTypes: Ids) =>
    get(`${base}/game/prizes/unclaimed?gameTypeIds=${encodeList(gameTypes)}`),

  getGameUnclaimedPrizesByGameId: (game: number | string, page?: number, size?: number) =>
    get<UnclaimedPrizes>(
      `${base}/game/${encodeValue(game)}/prizes/unclaimed?page=${page || 0}&size=${size || 9999}`,
    ),

  getExternalGameId: (firstKey: number | string, secondKey: number | string) =>
    get<{ externalGameId: string }>(
      `${base}/game-provider-mappings/${encodeValue(firstKey)}/${encodeValue(secondKey)}`,
    ),

  getInternalGameId: (vendorGameIds: readonly (number | string)[], provider: string) =>
    get(`${base}/games/provider/${encodeValue(provider)}?ids=${encodeList(vendorGameIds)}`),

  fetchGameIdsByGameType: (gameType: number | string) =>
    get<number[]>(`${base}/game-by-gametype/${encodeValue(gameType)}`),
}
