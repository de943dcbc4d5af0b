import { growPrize, type Draw } from '../data/draws.ts'
import type { Promotion } from '../data/promotions.ts'
import {
  readList,
  pageOf,
  pageWithoutFeatured,
  type Handler,
  type Routes,
  type SandboxRequest,
} from '../http.ts'
import { notFound } from '../refuse.ts'
import { selectRows } from '../selectRows.ts'
import type { World } from '../world.ts'

export const idOf = ({ params }: SandboxRequest) => Number(params.id)

const isPast = (date?: string) => !!date && Date.parse(date) < Date.now()

export const isOver = ({ end }: Draw) => isPast(end)

export const isOpen = (draw: Draw) => isPast(draw.start) && !isOver(draw)

export const drawsOfPromotion = ({ promotions }: World, promotionId: number) =>
  promotions.draws.filter((draw) => draw.promotionId === promotionId)

const prizesOfDraw = ({ promotions }: World, drawId: number) =>
  promotions.prizes.filter((prize) => prize.drawId === drawId)

/** Returns the drawing that is open or opens next. If all are over, returns the last one. */
export const findActiveDraw = (world: World, promotionId: number) => {
  const draws = drawsOfPromotion(world, promotionId)
  return draws.find((draw) => !isOver(draw)) ?? draws.at(-1)
}

const listPromotions: Handler = ({ query }, { promotions }) =>
  pageWithoutFeatured(selectRows(promotions.promotions, query), query)

const getPromotion: Handler = (request, { promotions }) =>
  promotions.promotions.find(({ id }) => id === idOf(request)) ?? notFound

const promotionsOfDraws = (query: URLSearchParams, { promotions }: World): Promotion[] => {
  const ids = readList(query, 'ids').map(Number)
  const draws = promotions.draws.filter((draw) => ids.includes(draw.id))
  return promotions.promotions.filter(({ id }) =>
    draws.some(({ promotionId }) => promotionId === id),
  )
}

const getDraw: Handler = (request, { promotions }) => {
  const draw = promotions.draws.find(({ id }) => id === idOf(request))
  return draw ? { ...draw, end: draw.extendedTo ?? draw.end } : notFound
}

const listPrizes: Handler = (request, world) =>
  prizesOfDraw(world, idOf(request)).map((prize) => ({ ...prize, content: undefined }))

const listPrizesWithContent: Handler = (request, world) => prizesOfDraw(world, idOf(request))

const winners = [
  { name: 'Maren H.', location: 'Port Hollis' },
  { name: 'Tobias R.', location: 'Eastmere' },
  { name: 'pending', location: 'pending' },
  { name: 'Ines K.', location: 'Lake Merrow' },
  { name: 'Otis B.', location: 'Pending' },
]

const listWinners: Handler = (request, world) => {
  const { promotions } = world
  if (!promotions.publishedDrawIds.has(idOf(request))) return []

  return prizesOfDraw(world, idOf(request)).map(({ id, summary, totalWinners }) => ({
    id,
    summary,
    winners: winners.slice(0, totalWinners),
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

export const promotionsRoutes: Routes = {
  'GET /promotion/api/v1/promotions': listPromotions,
  'GET /game/player/api/promotions': listPromotions,
  'GET /promotion/api/v1/promotions/draw-ids': ({ query }, world) =>
    pageOf(selectRows(promotionsOfDraws(query, world), query), query),
  'GET /promotion/api/v1/promotions-by-draw-ids': ({ query }, world) =>
    promotionsOfDraws(query, world),
  'GET /promotion/api/v1/promotions/:id': getPromotion,
  'GET /game/player/api/promotions/:id': getPromotion,

  'GET /promotion/api/v1/promotion/:id/prizes': (request, world) => {
    const draw = findActiveDraw(world, idOf(request))
    const prize = draw && prizesOfDraw(world, draw.id)[0]
    if (!prize) return notFound
    const snapshot = { ...prize }
    growPrize(prize)
    return snapshot
  },
  'GET /promotion/api/v1/promotion/:id/active-draw': (request, world) =>
    findActiveDraw(world, idOf(request)) ?? notFound,
  'GET /promotion/api/v1/promotion/:id/active-draws': (request, world) =>
    drawsOfPromotion(world, idOf(request)).filter(isOpen),

  'GET /promotion/api/v1/draws': listDraws,
  'GET /game/player/api/draws': listDraws,
  'GET /game/api/draws/second-chance': listDraws,
  'GET /promotion/api/v1/draws/sweepstakes': listSweepstakes,
  'GET /game/api/draws/sweepstakes': listSweepstakes,
  'GET /promotion/api/v1/draws/published-draws/:id': (request, world) =>
    drawsOfPromotion(world, idOf(request)),

  'GET /promotion/api/v1/draws/:id/additional-information': getDraw,
  'GET /game/api/draws/:id/additional-information': getDraw,
  'GET /promotion/api/v1/prizes/draw/:id': listPrizes,
  'GET /game/api/draws/:id/prizes': listPrizes,
  'GET /promotion/api/v1/draws/:id/prizes': listPrizesWithContent,
  'GET /game/api/draws/:id/prizes-with-content': listPrizesWithContent,
  'GET /promotion/api/v1/draws/:id/winners': listWinners,
  'GET /game/api/draws/:id/prizes-with-winners': listWinners,
  'GET /game/api/draws/:id/latest-live-draw-history': (request, { promotions }) => {
    const draw = promotions.draws.find(({ id }) => id === idOf(request))
    if (!draw) return notFound
    return { series: draw.drawNumber, winnersPublished: promotions.publishedDrawIds.has(draw.id) }
  },
}
