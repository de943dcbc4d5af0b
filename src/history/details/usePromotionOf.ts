import { useState } from 'react'
import { fetchPromotionDetails } from '../../actions/promotions/promotions'
import type { HistoryDraw } from '../../core/models/history/HistoryDraw'
import { useAppSelector } from '../../store/hooks'
import { useLoading } from '../../ui/lists/useLoading'

/** The promotion that a drawing belongs to, once it is there. */
export function usePromotionOf({ promotionId }: HistoryDraw) {
  const selected = useAppSelector(({ draws }) => draws.selectedPromotion)
  useLoading((dispatch) => dispatch(fetchPromotionDetails(promotionId)), promotionId)

  // The store has only one for all pages: before and after it may be another.
  const [own, setOwn] = useState(selected)
  if (selected.id === promotionId && selected !== own) setOwn(selected)
  return own.id === promotionId ? own : undefined
}
