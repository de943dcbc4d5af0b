import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'
import { pageAsSent, type PageBody } from './page'
import { pageTerms } from './queryTerms'

type Id = number | string

async function getPage(path: string, terms: string[], sort: string, page?: number, size?: number) {
  const query = [...terms, ...pageTerms({ page, size }, 9999), `sort=${sort}`].join('&')
  const body = await API.get<PageBody<unknown>>({ url: `quickdraw/api/v1/${path}?${query}` })
  return { content: body.content, page: pageAsSent(body) }
}

const ofGame = (gameId: Id) => `gameId.equals=${encodeValue(gameId)}`

export const QuickDrawService = {
  getLatestQuickDrawWithWinnerResultByGame: (gameId: Id) =>
    API.get({ url: `quickdraw/api/v1/quickdraw/${encodeValue(gameId)}/latest` }),

  getQuickDrawJackpotResultsGrouped: (gameId: Id, page?: number, size?: number) =>
    getPage('jackpot-results-grouped', [ofGame(gameId)], 'drawDate,desc', page, size),

  getQuickDrawJackpotResultsFromDrawDate: (
    gameId: Id,
    drawDate: string,
    page?: number,
    size?: number,
  ) => {
    const fromDate = `drawDate.greaterThanOrEqual=${encodeValue(drawDate)}`
    return getPage('jackpot-results', [ofGame(gameId), fromDate], 'externalDrawId,asc', page, size)
  },

  getQuickDrawJackpotResultsByDrawId: (gameId: Id, drawId: Id, page?: number, size?: number) => {
    const ofDraw = `externalDrawId.equals=${encodeValue(drawId)}`
    return getPage('jackpot-results', [ofGame(gameId), ofDraw], 'externalDrawId,asc', page, size)
  },

  getQuickDrawConfig: (gameId: Id) =>
    API.get({ url: `quickdraw/api/v1/quick-draw/${encodeValue(gameId)}/config` }),
}
