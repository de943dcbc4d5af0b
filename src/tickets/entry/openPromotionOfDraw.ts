import { fetchDrawWithAdditionalInformation } from '../../actions/promotions/drawings'
import { recordEvent } from '../../foundation/googleAnalyticsTracker'
import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import type { Thunk } from '../../store/types'

/** Opens the promotion that a drawing belongs to. Answers whether it could be found. */
export const openPromotionOfDraw =
  (drawId: number): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!(await dispatch(fetchDrawWithAdditionalInformation(drawId)))) return false
    const promotionId = getState().drawDetail.draw?.promotionId
    if (promotionId === undefined) return false

    const trackEvent = {
      source: 'Draws',
      componentName: 'PromotionsScreen',
      action: 'SelectPromotion',
    }
    recordEvent(trackEvent, { promotion_id: promotionId })
    NavigationUtil.navigate('PromotionDetailScreen', { promotionId })
    return true
  }
