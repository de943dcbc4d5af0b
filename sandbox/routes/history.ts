import { pageOf, type Handler, type Routes } from '../http.ts'
import { revealGame } from '../revealGame.ts'
import { selectRows } from '../selectRows.ts'
import { forPlayer } from '../tokens.ts'
import type { World } from '../world.ts'

/** The loyalty platform's pages: counted from 1, and asked for with a period in Unix seconds. */
function loyaltyPage<Row>(rows: Row[], query: URLSearchParams, dateOf: (row: Row) => number) {
  const number = (name: string) => Number(query.get(name)) || 0
  const size = number('pageSize') || 25
  const end = number('dateEnd') || Infinity

  const found = rows.filter((row) => dateOf(row) >= number('dateStart') && dateOf(row) <= end)
  const start = (Math.max(number('pageNumber'), 1) - 1) * size
  return { rows: found.slice(start, start + size), total: found.length }
}

const listActivities: Handler = ({ query }, { history, loyalty }) => {
  const rows = [...loyalty.credits, ...history.activities]
  return loyaltyPage(rows, query, (row) => row.date_awarded).rows
}

const redemptionsOf = ({ history, rewards }: World) => [
  ...rewards.redemptions,
  ...history.redemptions,
]

const listRedemptions: Handler = ({ query }, world) => {
  const found = loyaltyPage(redemptionsOf(world), query, (row) => Number(row.date_created))
  return { redemptions: found.rows, paging: { total: found.total } }
}

const listPlayedGames: Handler = ({ query }, { history }) => {
  const latest = history.plays.filter(
    (play, index, plays) => plays.findIndex(({ gameID }) => gameID === play.gameID) === index,
  )
  const games = latest.map(({ gameID, gameName, transactionDate, gameImageUrl }) => ({
    gameId: gameID,
    gameName,
    transactionDate,
    gameImageUrl,
    gameAmount: history.plays
      .filter((play) => play.gameID === gameID)
      .reduce((sum, { purchaseAmount }) => sum + purchaseAmount, 0),
  }))
  return pageOf(games, query)
}

/** A small game that was ended or skipped can't be played again. */
const listTokens: Handler = ({ query }, { games, history, rewards }) => {
  const open = history.tokens.filter(
    ({ token }) => !['ENDED', 'SKIPPED'].includes(rewards.reveals[token.key] ?? ''),
  )
  const withGame = open.map((row) => {
    const game = games.games.find(({ gameId }) => gameId === row.ticketEntry.gameNumber)
    return { ...row, token: { ...row.token, ...(game && revealGame(game)) } }
  })
  return pageOf(withGame, query)
}

const activities = '/loyalty/api/user/user-activity/history'
const bets = '/einstant/api/v1/bet/transaction'

export const historyRoutes: Routes = {
  [`GET ${activities}`]: forPlayer(listActivities),
  [`GET ${activities}/filter`]: forPlayer(listActivities),
  'GET /loyalty/api/v2/rewards/history': forPlayer(listRedemptions),
  'GET /loyalty/api/user/rewards/history': forPlayer((_, world) => redemptionsOf(world)),

  'GET /game/api/ticket-entries/history': forPlayer(({ query }, { history }) =>
    pageOf(selectRows(history.ticketEntries, query), query),
  ),

  [`GET ${bets}/consolidated`]: forPlayer(listPlayedGames),
  [`GET ${bets}/game/:id`]: forPlayer(({ params, query }, { history }) =>
    pageOf(
      history.plays.filter(({ gameID }) => String(gameID) === params.id),
      query,
    ),
  ),
  'GET /interactive/api/game/playable': forPlayer(listTokens),

  'GET /legacy/api/history/activities': forPlayer(({ query }, { history }) =>
    pageOf(history.legacy.activities, query),
  ),
  'GET /legacy/api/history/tickets': forPlayer(({ query }, { history }) =>
    pageOf(history.legacy.tickets, query),
  ),
}
