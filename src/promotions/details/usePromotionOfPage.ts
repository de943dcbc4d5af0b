import { useState } from 'react'
import { shallowEqual } from 'react-redux'
import { useAppSelector } from '../../store/hooks'
import type { RootState } from '../../store/types'

const readPromotion = ({ draws, drawDetail, promotionSuperBonus }: RootState) => ({
  promotion: draws.selectedPromotion,
  draws: draws.draws,
  giveawayDraws: draws.giveawayDraws,
  eligibleGames: draws.eligibleGames,
  hasGiveawayEntry: draws.hasGiveawayEntry,
  superBonus: promotionSuperBonus.superBonusPromotionData,
  superBonusGames: drawDetail.eligibleGames,
})

/**
 * What a page knows of its promotion. The store has only one promotion for all pages: each goes on
 * showing its own while another one is in front, and as it was while it is loaded anew.
 */
export function usePromotionOfPage(id: string, isLoading: boolean) {
  const inStore = useAppSelector(readPromotion, shallowEqual)
  const isOwn = String(inStore.promotion.id) === id
  const [held, setHeld] = useState(() => (isOwn ? inStore : undefined))
  if (isOwn && held !== inStore && !(held && isLoading)) setHeld(inStore)

  if (held?.promotion.id === undefined) return undefined
  const { promotion, eligibleGames, superBonusGames = [], ...others } = held
  return {
    ...others,
    promotion,
    // With a Super Bonus its games take the place of this list.
    eligibleGames: Array.isArray(eligibleGames) ? eligibleGames : [],
    superBonusGames,
  }
}
