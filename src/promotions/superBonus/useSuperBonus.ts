import { usePageValue } from '../../ui/usePageValue'
import type { usePromotionOfPage } from '../details/usePromotionOfPage'

type PromotionData = ReturnType<typeof usePromotionOfPage>

/**
 * Keeps the Super Bonus of a promotion's page during a reload, because the store clears it with
 * each request.
 */
export function useSuperBonus(promotionData: PromotionData): PromotionData {
  const superBonus = usePageValue(
    promotionData?.superBonus,
    (progress) => !!progress && 'games' in progress,
  )
  const superBonusGames = usePageValue(promotionData?.superBonusGames, (games) => !!games?.length)

  if (!promotionData || !superBonus?.games?.length || !superBonusGames) return promotionData
  return { ...promotionData, superBonus, superBonusGames, eligibleGames: [] }
}
