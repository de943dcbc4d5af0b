import { shallowEqual } from 'react-redux'
import { useAppSelector } from '../../store/hooks'
import type { RootState } from '../../store/types'
import { useOwn } from '../../ui/useOwn'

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
 * What a page knows of its promotion. It goes on showing that as it was while another page is in
 * front, and while it is loaded anew.
 */
export function usePromotionOfPage(id: string, isLoading: boolean) {
  const inStore = useAppSelector(readPromotion, shallowEqual)
  const held = useOwn(
    inStore,
    ({ promotion }, own) => String(promotion.id) === id && !(own && isLoading),
  )

  if (held?.promotion.id === undefined) return undefined
  const { promotion, eligibleGames, superBonusGames = [], ...others } = held
  return {
    ...others,
    promotion,
    // With a Super Bonus its games take the place of the eligible ones.
    eligibleGames: Array.isArray(eligibleGames) ? eligibleGames : [],
    superBonusGames,
  }
}
