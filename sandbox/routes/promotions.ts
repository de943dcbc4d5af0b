import {
  listOf,
  pageOf,
  recordOf,
  type Handler,
  type Routes,
  type SandboxRequest,
} from '../http.ts'
import { notFound, refuse } from '../refuse.ts'
import type { Draw, DrawEntry, DrawPrize, Promotion } from '../data/promotions.ts'
import { selectRows } from '../selectRows.ts'
import { forPlayer } from '../tokens.ts'
import type { World } from '../world.ts'

const idOf = ({ params }: SandboxRequest) => Number(params.id)
const isOver = (date?: string) => !!date && Date.parse(date) < Date.now()
const hasBegun = isOver

const drawsOf = ({ promotions }: World, promotionId: number) =>
  promotions.draws.filter((draw) => draw.promotionId === promotionId)

const prizesOf = ({ promotions }: World, drawId: number) =>
  promotions.prizes.filter((prize) => prize.drawId === drawId)

const entriesOf = ({ promotions }: World, drawId: number) =>
  promotions.entries.filter((entry) => entry.drawId === drawId)

const countEntries = (entries: DrawEntry[]) =>
  entries
    .filter((entry) => entry.status !== 'OPT_OUT')
    .reduce((sum, entry) => sum + entry.prizeAmount, 0)

/** The drawing that takes entries now, else the one that does next, else the last one. */
const activeDraw = (world: World, promotionId: number) => {
  const draws = drawsOf(world, promotionId)
  return draws.find((draw) => !isOver(draw.end)) ?? draws.at(-1)
}

const listPromotions: Handler = ({ query }, { promotions }) => {
  const rows = selectRows(promotions.promotions, query)
  return pageOf(query.get('excludeFeatured') === 'true' ? rows.slice(1) : rows, query)
}

const readPromotion: Handler = (request, { promotions }) =>
  promotions.promotions.find((one) => one.id === idOf(request)) ?? notFound

const promotionsOfDraws = (query: URLSearchParams, { promotions }: World): Promotion[] => {
  const ids = listOf(query, 'ids').map(Number)
  const draws = promotions.draws.filter((draw) => ids.includes(draw.id))
  return promotions.promotions.filter((one) => draws.some((draw) => draw.promotionId === one.id))
}

const readDraw: Handler = (request, { promotions }) =>
  promotions.draws.find((draw) => draw.id === idOf(request)) ?? notFound

const listPrizes: Handler = (request, world) =>
  prizesOf(world, idOf(request)).map((prize) => ({ ...prize, content: undefined }))

const listPrizesWithContent: Handler = (request, world) => prizesOf(world, idOf(request))

const people = [
  { name: 'Maren H.', location: 'Port Hollis' },
  { name: 'Tobias R.', location: 'Eastmere' },
  { name: 'pending', location: 'pending' },
  { name: 'Ines K.', location: 'Lake Merrow' },
  { name: 'Otis B.', location: 'Pending' },
]

const listWinners: Handler = (request, world) => {
  const { promotions } = world
  if (!promotions.publishedDrawIds.has(idOf(request))) return []

  return prizesOf(world, idOf(request)).map(({ id, summary, totalWinners }: DrawPrize) => ({
    id,
    summary,
    winners: people.slice(0, totalWinners),
  }))
}

const listSweepstakes: Handler = ({ query }, { promotions }) => {
  const latestEnd = query.get('end.lessOrEqualThan') ?? new Date().toISOString()
  const rows = promotions.draws.filter(
    (draw) => draw.drawClassification === 'SWEEPSTAKES' && !!draw.end && draw.end <= latestEnd,
  )
  return pageOf(selectRows(rows, query), query)
}

const listDraws: Handler = ({ query }, { promotions }) =>
  pageOf(selectRows(promotions.draws, query), query)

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
      hasActiveDraws: drawsOf(world, draw.promotionId).some(({ end }) => !isOver(end)),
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
  if (!draw || !hasBegun(draw.start) || isOver(draw.end)) {
    return refuse(400, 'This giveaway takes no entries now.')
  }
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

export const promotionsRoutes: Routes = {
  'GET /promotion/api/v1/promotions': listPromotions,
  'GET /game/player/api/promotions': listPromotions,
  'GET /promotion/api/v1/promotions/draw-ids': ({ query }, world) =>
    pageOf(selectRows(promotionsOfDraws(query, world), query), query),
  'GET /promotion/api/v1/promotions-by-draw-ids': ({ query }, world) =>
    promotionsOfDraws(query, world),
  'GET /promotion/api/v1/promotions/:id': readPromotion,
  'GET /game/player/api/promotions/:id': readPromotion,

  'GET /promotion/api/v1/promotion/:id/prizes': (request, world) => {
    const draw = activeDraw(world, idOf(request))
    return (draw && prizesOf(world, draw.id)[0]) ?? notFound
  },
  'GET /promotion/api/v1/promotion/:id/active-draw': (request, world) =>
    activeDraw(world, idOf(request)) ?? notFound,
  'GET /promotion/api/v1/promotion/:id/active-draws': (request, world) =>
    drawsOf(world, idOf(request)).filter((draw) => hasBegun(draw.start) && !isOver(draw.end)),
  'GET /promotion/api/v1/promotion/:id/draws': (request, world) => {
    const draws = drawsOf(world, idOf(request)).map(({ id, name, shortName, start, end, draw }) => {
      const entries = countEntries(entriesOf(world, id))
      return { id, name, shortName, drawStart: start, drawEnd: end, draw, entries }
    })
    return pageOf(selectRows(draws, request.query), request.query)
  },

  'GET /promotion/api/v1/draws': listDraws,
  'GET /game/player/api/draws': listDraws,
  'GET /game/api/draws/second-chance': listDraws,
  'GET /promotion/api/v1/draws/sweepstakes': listSweepstakes,
  'GET /game/api/draws/sweepstakes': listSweepstakes,
  'GET /promotion/api/v1/draws/published-draws/:id': (request, world) =>
    drawsOf(world, idOf(request)),

  'GET /promotion/api/v1/draws/:id/additional-information': readDraw,
  'GET /game/api/draws/:id/additional-information': readDraw,
  'GET /promotion/api/v1/prizes/draw/:id': listPrizes,
  'GET /game/api/draws/:id/prizes': listPrizes,
  'GET /promotion/api/v1/draws/:id/prizes': listPrizesWithContent,
  'GET /game/api/draws/:id/prizes-with-content': listPrizesWithContent,
  'GET /promotion/api/v1/draws/:id/winners': listWinners,
  'GET /game/api/draws/:id/prizes-with-winners': listWinners,
  'GET /game/api/draws/:id/latest-live-draw-history': (request, { promotions }) => {
    const draw = promotions.draws.find((one) => one.id === idOf(request))
    if (!draw) return notFound
    return { series: draw.drawNumber, winnersPublished: promotions.publishedDrawIds.has(draw.id) }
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

  'GET /jackpot/api/v1/jackpot-results': ({ query }, { games }) => {
    const [game, status] = [query.get('gameId'), query.get('jackpotStatus')]
    const rows = games.results.filter(
      ({ gameId, jackpotStatus }) => String(gameId) === game && jackpotStatus === status,
    )
    return pageOf(rows, query)
  },
}
