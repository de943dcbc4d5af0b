import { DrawsActionTypes as types } from '../../core/models/promotions/DrawsActionTypes'
import type { GiveawayDraw } from '../../core/models/promotions/GiveawayDraw'
import { SUCCESS } from '../../store/actionTypes'
import { hasFeature } from '../../store/hasFeature'
import type { Thunk } from '../../store/types'
import { getProfile } from '../profile/profile'
import { getGiveawayEntries, postGiveawayEntries } from './giveaways'

/**
 * Takes the free entry of a giveaway, which counts for its first drawing. The player may have turned
 * to another promotion by then: he still gets his entry, but is shown nothing of it there.
 */
export const enterGiveaway =
  (
    promotionId: number,
    draw: GiveawayDraw | undefined,
    onEntered: (draw: GiveawayDraw) => void,
  ): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isInView = () => getState().draws.soughtPromotion === String(promotionId)
    await dispatch(getProfile(hasFeature(getState(), 'AUTHENTICATION_V2')))
    const { draws, profile } = getState()
    const { login } = profile.userProfile
    // He may have entered elsewhere, which a page that was loaded anew in the meantime knows.
    const hasEntered = isInView() && draws.hasGiveawayEntry

    if (draw && login && !hasEntered) {
      const enter = postGiveawayEntries(promotionId, 'FREE', login, draw, (answer) => {
        // A failure comes here, too.
        if (answer !== draw || !isInView()) return
        dispatch({ type: SUCCESS(types.GET_GIVEAWAY_PROMOTION_ENTRIES), payload: true })
        onEntered(draw)
      })
      await dispatch(enter)
    }
    if (isInView()) await dispatch(getGiveawayEntries(promotionId))
  }
