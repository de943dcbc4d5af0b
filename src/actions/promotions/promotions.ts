import { DrawsActionTypes as types } from '../../core/models/promotions/DrawsActionTypes'
import type { Promotion } from '../../core/models/promotions/Promotion'
import { PromotionsService } from '../../core/services/PromotionsService'
import { load } from '../../store/load'
import { RESET_PROMOTION_TYPE, SET_PROMOTION_TYPE } from '../../store/slices/draws'
import { quiet } from './asErrorField'
import { enrich, enrichIfProgressive } from './progressivePrizes'

/** The first page, with the prizes of the progressive promotions. */
export const fetchPromotions = () =>
  load(
    types.FETCH_PROMOTIONS,
    async () => {
      const answer = await PromotionsService.fetchPromotions({ page: 0 })
      return { ...answer, content: await Promise.all(answer.content.map(enrichIfProgressive)) }
    },
    quiet,
  )

export const fetchPromotionDetails = (promotionId: number | string) =>
  load(
    types.FETCH_PROMOTION_DETAILS,
    async () => enrichIfProgressive(await PromotionsService.fetchPromotionDetails(promotionId)),
    quiet,
  )

export const fetchHomePageProgressivePromotions = (size?: number) =>
  load(
    types.FETCH_HOME_PAGE_PROGRESSIVE_PROMOTIONS,
    async () => {
      const answer = await PromotionsService.fetchProgressivePromotions({ page: 0, size })
      const content: Promotion[] = []
      for (const promotion of answer.content) content.push(await enrich(promotion))
      return { ...answer, content }
    },
    quiet,
  )

/** The next page of giveaways, or of all other promotions. */
export const loadMore = (page: number, promotionType = '') =>
  load(
    promotionType.toUpperCase() === 'GIVEAWAY' ? types.LOAD_MORE_GIVEAWAYS : types.LOAD_MORE,
    () =>
      promotionType.toUpperCase() === 'GIVEAWAY'
        ? PromotionsService.fetchGiveawayPromotions({ page })
        : PromotionsService.fetchPromotions({ page }),
  )

export const fetchGiveawaysPromotions = (size?: number) =>
  load(types.FETCH_GIVE_AWAY_PROMOTIONS, () =>
    PromotionsService.fetchGiveawayPromotions({ page: 0, size }),
  )

export const fetchHomePagePromotions = (size?: number) =>
  load(types.FETCH_HOME_PAGE_PROMOTIONS, () =>
    PromotionsService.fetchSecondChancePromotions({ page: 0, size }),
  )

export const fetchHomePageGiveawayPromotions = (size?: number) =>
  load(types.FETCH_HOME_PAGE_GIVE_AWAY_PROMOTIONS, () =>
    PromotionsService.fetchGiveawayPromotions({ page: 0, size }),
  )

export const selectPromotion = (promotion: Promotion) => ({
  type: types.SELECT_PROMOTION,
  payload: promotion,
})

export const resetPromotionDetails = () => ({ type: types.RESET_PROMOTION })

export const setPromotionType = (promotionType: string) => ({
  type: SET_PROMOTION_TYPE,
  payload: promotionType,
})

export const resetPromotionType = () => ({ type: RESET_PROMOTION_TYPE })
