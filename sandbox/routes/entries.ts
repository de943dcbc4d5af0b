import type { Draw } from '../data/draws.ts'
import type { DrawEntry } from '../data/entries.ts'
import {
  listOf,
  pageOf,
  recordOf,
  type Handler,
  type Routes,
  type SandboxRequest,
} from '../http.ts'
import { refuse } from '../refuse.ts'
import { selectRows } from '../selectRows.ts'
import { forPlayer } from '../tokens.ts'
import type { World } from '../world.ts'
import { activeDraw, drawsOf, idOf, isOpen, isOver } from './promotions.ts'

const entriesOf = ({ promotions }: World, drawId: number) =>
  promotions.entries.filter((entry) => entry.drawId === drawId)

const countEntries = (entries: DrawEntry[]) =>
  entries
    .filter((entry) => entry.status !== 'OPT_OUT')
    .reduce((sum, entry) => sum + entry.prizeAmount, 0)

/** The player's drawings of some kinds of promotions, with the sum of the entries in each. */
const listEnteredDraws =
  (typesOf: (request: SandboxRequest) => string[]): Handler =>
  (request, world) => {
    const { draws, promotions, superBonusPromotionId } = world.promotions
    const types = typesOf(request)
    const isListed = ({ id, promotionId }: Draw) =>
      entriesOf(world, id).length > 0 &&
      promotions.some((one) => one.id === promotionId && types.includes(one.promotionType))

    const rows = draws.filter(isListed).map((draw) => ({
      id: draw.id,
      promotionId: draw.promotionId,
      name: draw.name,
      draw: draw.draw,
      start: draw.start,
      end: draw.end,
      winnerAnnouncement: draw.winnerAnnouncementDate,
      totalPrizeAmount: countEntries(entriesOf(world, draw.id)),
      hasSuperBonus: draw.promotionId === superBonusPromotionId,
      hasActiveDraws: drawsOf(world, draw.promotionId).some((one) => !isOver(one)),
    }))
    return pageOf(rows.toReversed(), request.query)
  }

function addFreeEntry({ promotions }: World, drawId: number) {
  const entry: DrawEntry = {
    id: Math.max(0, ...promotions.entries.map(({ id }) => id)) + 1,
    drawId,
    entryTime: new Date().toISOString(),
    entryCode: 'FREE',
    isCheckInEntry: true,
    hasSuperBonus: false,
    status: 'REWARDED',
    prizeAmount: 1,
  }
  promotions.entries.push(entry)
  return entry
}

const checkIn: Handler = (request, world) => {
  const promotionId = Number(recordOf(request).promotionId)
  const { checkedIn } = world.promotions
  const draw = activeDraw(world, promotionId)
  if (!draw || !isOpen(draw)) return refuse(400, 'This giveaway takes no entries now.')
  if (checkedIn.has(promotionId)) {
    return refuse(400, 'You have already entered this giveaway.')
  }
  checkedIn.add(promotionId)
  return addFreeEntry(world, draw.id)
}

/** Each game of the family counts once; drawings without a Super Bonus have no games here. */
const superBonusProgress: Handler = ({ query }, world) => {
  const { draws, entries, superBonusPromotionId } = world.promotions
  const ids = listOf(query, 'ids').map(Number)
  const isAsked = draws.some(
    ({ id, promotionId }) => promotionId === superBonusPromotionId && ids.includes(id),
  )
  if (!isAsked) return {}

  const family = world.games.games.filter(({ gameId }) =>
    world.games.drawIds[gameId]?.some((id) => ids.includes(id)),
  )
  const games = family.map(({ id, gameId }) => ({
    gameId: String(id),
    currentEntries: entries.filter(
      ({ drawId, gameNumber }) => ids.includes(drawId) && gameNumber === gameId,
    ).length,
  }))
  const missing = games.filter(({ currentEntries }) => !currentEntries)
  return { remainingEntries: missing.length, totalEntries: games.length, games }
}

/** The player's entries in drawings, and what earns them without a ticket. */
export const entriesRoutes: Routes = {
  'GET /promotion/api/v1/promotion/:id/draws': (request, world) => {
    const draws = drawsOf(world, idOf(request)).map(({ id, name, shortName, start, end, draw }) => {
      const entries = countEntries(entriesOf(world, id))
      return { id, name, shortName, drawStart: start, drawEnd: end, draw, entries }
    })
    return pageOf(selectRows(draws, request.query), request.query)
  },

  'GET /game/api/draws/:id/detail': forPlayer((request, world) => {
    const count = countEntries(entriesOf(world, idOf(request)))
    return { totalActiveEntries: count, totalPrizeAmount: count }
  }),

  'GET /promotion/api/v2/entries/second-chance/history': forPlayer(
    listEnteredDraws(() => ['SECOND_CHANCE', 'PROGRESSIVE']),
  ),
  'GET /promotion/api/v2/entries/second-chance/history/promotion-type/:type': forPlayer(
    listEnteredDraws(({ params }) => [params.type ?? '']),
  ),
  'GET /promotion/api/v2/entries/second-chance/count': forPlayer(
    (_, { promotions }) => promotions.entries.length,
  ),
  'GET /promotion/api/v2/entries/second-chance/count/by-draw/:id': forPlayer((request, world) =>
    countEntries(entriesOf(world, idOf(request))),
  ),
  'GET /promotion/api/v2/entries/second-chance/:id': forPlayer((request, world) =>
    entriesOf(world, idOf(request)),
  ),
  'GET /promotion/api/v2/entries/:id/free/count': forPlayer((request, world) =>
    countEntries(entriesOf(world, idOf(request)).filter((entry) => entry.isCheckInEntry)),
  ),
  'GET /promotion/api/v2/entries/:id/free': forPlayer((request, world) =>
    addFreeEntry(world, idOf(request)),
  ),
  'GET /promotion/api/v1/entry/credit/checkin/free-entries': forPlayer(
    ({ query }, { promotions }) => promotions.checkedIn.has(Number(query.get('promotionId'))),
  ),
  'POST /promotion/api/v1/entry/credit/checkin/free-entries': forPlayer(checkIn),

  'GET /superbonus/api/v2/super-bonus/draws': superBonusProgress,
}
