import { fetchPromotionDetails } from '../../actions/promotions/promotions'
import type { HistoryDraw } from '../../core/models/history/HistoryDraw'
import { useAppSelector } from '../../store/hooks'
import { useLoading } from '../../ui/lists/useLoading'
import { useOwn } from '../../ui/useOwn'

/** The promotion that a drawing belongs to, once it is there. */
export function usePromotionOf({ promotionId }: HistoryDraw) {
  const selected = useAppSelector(({ draws }) => draws.selectedPromotion)
  useLoading((dispatch) => dispatch(fetchPromotionDetails(promotionId)), promotionId)
  const own = useOwn(selected, ({ id }) => id === promotionId)
  return own?.id === promotionId ? own : undefined
}
