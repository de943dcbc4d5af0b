import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'
import { orRejection } from '../../foundation/http/orRejection'
import type { DrawResult } from '../models/games/DrawResult'
import { IJackpotStatus } from '../models/games/IJackpotStatus'
import { oneLessPageCount, type PageBody } from './page'
import { pageTerms } from './queryTerms'

type Id = number | string

const results = '/jackpot/api/v1/jackpot-results'

const ofGame = (gameId: Id) => `gameId=${encodeValue(gameId)}`
const withStatus = (status: IJackpotStatus) => `jackpotStatus=${IJackpotStatus[status]}`

const getResults = (...terms: string[]) =>
  API.get<PageBody<DrawResult>>({ url: `${results}?${terms.join('&')}` })

/** Results of the draw games. */
export const JackpotService = {
  getWinningNumbers: (
    gameId: Id,
    startDate: string,
    endDate: string,
    tickets: unknown,
    latestDraw: string | number | boolean,
  ) =>
    orRejection(
      API.post({
        url: `/jackpot/api/v1/winning-results?latestDraw=${encodeValue(latestDraw)}`,
        body: { gameId, startDate, endDate, tickets },
      }),
    ),

  getLatestJackpotResultByStatus: (gameId: Id, status: IJackpotStatus) =>
    getResults(withStatus(status), ofGame(gameId)),

  getJackpotResultsForTheGame: async (
    gameId: Id,
    status: IJackpotStatus,
    page?: number,
    size?: number,
  ) => {
    const body = await getResults(
      ofGame(gameId),
      withStatus(status),
      ...pageTerms({ page, size }, 9999),
      'sort=externalId,drawDate,desc',
    )
    const recentDraw: Partial<DrawResult> = body.content?.[0] ?? {}
    return { recentDraw, content: body.content, page: oneLessPageCount(body) }
  },

  getJackpotResultsForGameByFilter: (
    gameId: Id,
    status: IJackpotStatus,
    drawId: Id,
    limit: number,
  ) =>
    API.get({
      url: `${results}/game/${encodeValue(gameId)}?${withStatus(status)}&drawId=${encodeValue(drawId)}&limit=${limit}`,
    }),

  getJackpotGames: () => API.get({ url: `${results}/games` }),

  getPayableJackpotResults: (gameId: Id) =>
    getResults(withStatus(IJackpotStatus.PAYABLE), ofGame(gameId)),
}
