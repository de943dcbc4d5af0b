import { fetchDrawWithAdditionalInformation } from '../../actions/promotions/drawings'
import { recordEvent } from '../../foundation/googleAnalyticsTracker'
import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import type { Thunk } from '../../store/types'

/** Opens the promotion of a drawing that the last ticket has entered. */
export const openPromotionOfDraw =
  (drawId: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { prizes } = getState().ticket
    const isFound = await dispatch(fetchDrawWithAdditionalInformation(drawId))
    // Whoever has closed the ticket's result or left its page meanwhile stays where he is.
    if (!isFound || getState().ticket.prizes !== prizes) return

    const promotionId = getState().drawDetail.draw?.promotionId
    if (promotionId === undefined) return

    const trackEvent = {
      source: 'Draws',
      componentName: 'PromotionsScreen',
      action: 'SelectPromotion',
    }
    recordEvent(trackEvent, { promotion_id: promotionId })
    NavigationUtil.navigate('PromotionDetailScreen', { promotionId })
  }
