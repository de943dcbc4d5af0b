import { useOwn } from '../../ui/useOwn'
import type { usePromotionOfPage } from '../details/usePromotionOfPage'

type Held = ReturnType<typeof usePromotionOfPage>

/**
 * The store forgets a Super Bonus whenever it is asked for again. The page of its promotion goes on
 * showing it until an answer comes.
 */
export function useSuperBonus(held: Held): Held {
  const superBonus = useOwn(held?.superBonus, (one) => !!one && 'games' in one)
  const superBonusGames = useOwn(held?.superBonusGames, (games) => !!games?.length)

  if (!held || !superBonus?.games?.length || !superBonusGames) return held
  return { ...held, superBonus, superBonusGames, eligibleGames: [] }
}
