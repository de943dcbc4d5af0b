import { coreConfig } from '../../foundation/config/coreConfig'
import { coreDates } from '../../foundation/dates/coreDates'
import { API } from '../../foundation/http/API'
import { encodeList, encodeValue } from '../../foundation/http/encode'
import { uuid4 } from '../../foundation/text/uuid'
import type { Draw } from '../models/promotions/Draw'
import type { DrawPrize } from '../models/promotions/DrawPrize'
import type { DrawPrizeWinners } from '../models/promotions/DrawPrizeWinners'
import type { GiveawayDraw } from '../models/promotions/GiveawayDraw'
import { HistoryDraw } from '../models/history/HistoryDraw'
import { ProgressivePrize, type ProgressivePrizeBody } from '../models/promotions/ProgressivePrize'
import { Promotion, type PromotionBody } from '../models/promotions/Promotion'
import { PromotionType } from '../models/promotions/PromotionType'
import type { SecondChanceEntry } from '../models/promotions/SecondChanceEntry'
import { formatResponse } from './formatResponse'
import { oneLessPageCount, pageAsSent, type PageBody } from './page'
import { pageTerms, sortTerms, type PageRequest } from './queryTerms'

type Id = number | string

/** A form that knows how to ask for a free entry. */
export type FreeEntryForm = { getPostRequest: (value: unknown, lotteryId: number) => unknown }

export type CheckInRequest = { promotionId: Id; entryMethod: string; login: string }

const v1 = 'promotion/api/v1'
const entries = 'promotion/api/v2/entries'

async function getPage<Row>(url: string) {
  const body = await API.get<PageBody<Row>>({ url })
  return { content: body.content, page: pageAsSent(body) }
}

async function getHistory(path: string, size?: number, page?: number) {
  const terms = pageTerms({ page, size }, 10)
  const body = await API.get<PageBody<Partial<HistoryDraw>>>({
    url: `${entries}/second-chance/history${path}?${terms.join('&')}`,
  })
  return { data: HistoryDraw.JsonToDraws(body.content), page: pageAsSent(body) }
}

/** The past sweepstakes drawings, newest first; the game service has them at a path of its own. */
export async function getSweepstakesDraws(path: string, request: PageRequest = {}) {
  const terms = [
    // Spelt as the server spells it.
    `end.lessOrEqualThan=${encodeValue(coreDates.nowUtc().toISOString())}`,
    ...pageTerms(request, 9999),
    ...sortTerms(request.sort, 'end,desc', 'name,asc'),
  ]
  const body = await API.get<PageBody<Draw>>({ url: `${path}?${terms.join('&')}` })
  return { content: body.content, page: oneLessPageCount(body) }
}

/** Promotions, their drawings and prizes, and the player's entries. */
export const PromotionsService = {
  fetchGiveawayPromotions: (request?: PageRequest) =>
    PromotionsService.fetchPromotions(request, PromotionType.GIVEAWAY),

  fetchSecondChancePromotions: (request?: PageRequest) =>
    PromotionsService.fetchPromotions(request, PromotionType.SECOND_CHANCE),

  fetchProgressivePromotions: (request?: PageRequest) =>
    PromotionsService.fetchPromotions(request, PromotionType.PROGRESSIVE),

  /** Several types are written as one text: "GIVEAWAY,OTHER". */
  fetchPromotions: (request: PageRequest = {}, types?: string, excludeFeatured?: boolean) => {
    const usualTypes = [PromotionType.SECOND_CHANCE, PromotionType.PROGRESSIVE]
    const terms = [
      `promotionType.in=${encodeList(types || usualTypes)}`,
      ...pageTerms(request, 10),
      ...sortTerms(request.sort, 'order,desc', 'name,asc'),
      ...(excludeFeatured ? ['excludeFeatured=true'] : []),
    ]
    const toModels = (rows: PromotionBody[]) => Promotion.JsonToEntities(rows)
    return formatResponse(`${v1}/promotions?${terms.join('&')}`, [], toModels)
  },

  fetchPromotionDetails: async (promotionId: Id) =>
    Promotion.JsonToEntity(
      await API.get<PromotionBody>({ url: `${v1}/promotions/${encodeValue(promotionId)}` }),
    ),

  fetchProgressivePrize: async (promotionId: Id) =>
    ProgressivePrize.JsonToEntity(
      await API.get<ProgressivePrizeBody>({
        url: `${v1}/promotion/${encodeValue(promotionId)}/prizes`,
      }),
    ),

  fetchActiveDraw: (promotionId: Id) =>
    API.get<Draw>({ url: `${v1}/promotion/${encodeValue(promotionId)}/active-draw` }),

  fetchActiveDraws: (promotionId: Id) =>
    API.get<Draw[]>({ url: `${v1}/promotion/${encodeValue(promotionId)}/active-draws` }),

  fetchDraws: (promotionId: Id) =>
    API.get<PageBody<GiveawayDraw>>({
      url: `${v1}/promotion/${encodeValue(promotionId)}/draws`,
    }),

  claimFreeEntryForGuest: (form: FreeEntryForm, value: unknown) =>
    API.post({
      url: `${entries}/free`,
      body: form.getPostRequest(value, coreConfig.internalConfig.lotteryId),
    }),

  claimFreeEntryForGuestNoCaptcha: (form: FreeEntryForm, id: Id) =>
    API.post({
      url: `${entries}/${encodeValue(id)}/free`,
      body: form.getPostRequest(id, coreConfig.internalConfig.lotteryId),
    }),

  claimFreeEntry: (id: Id) => API.get({ url: `${entries}/${encodeValue(id)}/free` }),

  countFreeEntry: (id: Id) => API.get<number>({ url: `${entries}/${encodeValue(id)}/free/count` }),

  fetchPrizesByDraw: (drawId: Id) =>
    API.get<DrawPrize[]>({ url: `${v1}/draws/${encodeValue(drawId)}/prizes` }),

  getPrizesByDrawId: (drawId: Id) =>
    API.get<DrawPrize[]>({ url: `${v1}/prizes/draw/${encodeValue(drawId)}` }),

  getPrizesWithContentForDraw: (drawId: Id) => PromotionsService.fetchPrizesByDraw(drawId),

  fetchPublishedDrawsByPromotion: (promotionId: Id) =>
    API.get<Draw[]>({ url: `${v1}/draws/published-draws/${encodeValue(promotionId)}` }),

  getDrawsforPromotionId: (promotionId: Id, page: number, size: number, sort?: string) => {
    const terms = [
      ...sortTerms(sort, 'draw,desc'),
      ...(page ? [`page=${page}`] : []),
      `size=${size}`,
    ]
    const path = `${v1}/promotion/${encodeValue(promotionId)}/draws`
    return getPage<GiveawayDraw>(`${path}?${terms.join('&')}`)
  },

  getPromotionFromActiveDraw: (drawIds: readonly Id[]) =>
    API.get<PromotionBody[]>({ url: `${v1}/promotions-by-draw-ids?ids=${encodeList(drawIds)}` }),

  fetchSecondChanceDrawHistory: (size?: number, page?: number) => getHistory('', size, page),

  fetchActiveSecondChanceDrawForLoggedInPlayer: () =>
    API.get({ url: `${entries}/second-chance/count` }),

  fetchActiveSweepstakesDrawForLoggedInPlayer: () =>
    API.get({ url: `${entries}/sweepstakes/count` }),

  fetchDrawHistoryByPromotionType: (size: number | undefined, type: string, page?: number) =>
    getHistory(`/promotion-type/${encodeValue(type)}`, size, page),

  fetchSecondChanceDrawEntries: (id: Id) =>
    API.get<SecondChanceEntry[]>({ url: `${entries}/second-chance/${encodeValue(id)}` }),

  fetchPrizesWithWinners: (drawId: Id) =>
    API.get<DrawPrizeWinners[]>({ url: `${v1}/draws/${encodeValue(drawId)}/winners` }),

  getAllPromotionsByDrawPaged: (
    drawIds: readonly Id[],
    page?: number,
    size?: number,
    sort?: string,
  ) => {
    const terms = [
      `ids=${encodeList(drawIds)}`,
      ...pageTerms({ page, size }, 6).reverse(),
      ...sortTerms(sort, 'end,desc', 'name,asc'),
    ]
    return getPage<PromotionBody>(`${v1}/promotions/draw-ids?${terms.join('&')}`)
  },

  fetchSweepStakeDraws: (request?: PageRequest) =>
    getSweepstakesDraws(`${v1}/draws/sweepstakes`, request),

  fetchDrawWithAdditionalInformation: (drawId: Id) =>
    API.get<Draw>({ url: `${v1}/draws/${encodeValue(drawId)}/additional-information` }),

  /** Answers true when the player has checked in. */
  getGiveawayCheckinEntries: (promotionId: Id) =>
    API.get({
      url: `${v1}/entry/credit/checkin/free-entries?promotionId=${encodeValue(promotionId)}`,
    }),

  getGiveawayCheckinEntriesDetail: (drawId: Id) =>
    API.get<number>({ url: `${entries}/second-chance/count/by-draw/${encodeValue(drawId)}` }),

  postGiveawayCheckinEntries: (request: CheckInRequest) =>
    API.post({
      url: `${v1}/entry/credit/checkin/free-entries`,
      body: { ...request, transactionKey: uuid4() },
    }),

  fetchDrawsByPromotion: (promotionId: Id, page?: number, size?: number) => {
    const terms = [
      `promotionId.equals=${encodeValue(promotionId)}`,
      ...pageTerms({ page, size }, 100),
    ]
    return API.get<PageBody<Draw>>({ url: `${v1}/draws?${terms.join('&')}` })
  },
}
