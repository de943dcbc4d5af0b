import { LoyaltyActionTypes as types } from '../../core/models/loyalty/LoyaltyActionTypes'
import { LoyaltyService, type PromoCodeReply } from '../../core/services/LoyaltyService'
import type { ApiRejection } from '../../foundation/http/BaseAPI'
import { SUCCESS } from '../../store/actionTypes'
import { loadAnswer } from '../../store/load'
import type { Thunk } from '../../store/types'

type Id = number | string

/** Has `num_points` for a code that counted; else `error` or `message` may say why it didn't. */
export type PromoCodeAnswer = PromoCodeReply & Partial<ApiRejection>

/**
 * Submits a code for the points of its campaign, or of a group of campaigns: without either of them
 * nothing is sent. Answers nothing once the player has gone.
 */
export const validatePromoCode =
  (
    code: string,
    campaignId?: Id | null,
    campaignGroupId?: Id | null,
  ): Thunk<Promise<PromoCodeAnswer | undefined>> =>
  async (dispatch) => {
    let answer: PromoCodeAnswer | undefined
    const hear = (heard: unknown) => {
      answer = heard as PromoCodeAnswer
    }
    await dispatch(
      loadAnswer(
        SUCCESS(types.VALIDATE_PROMO_CODE),
        async () => {
          const reply = LoyaltyService.postUserCodeCampaign(code, campaignId, campaignGroupId)
          // The server may have nothing to say.
          return ((await reply) ?? {}) as PromoCodeReply
        },
        { onSuccess: hear, onFailure: hear },
      ),
    )
    return answer
  }
