import type { Screens } from '../foundation/navigation/Screens'
import { toCome } from '../ui/PlaceholderScreen'

export const screens = {
  DrawPrizesScreen: toCome,
  DrawWinnersScreen: toCome,
  EligibleGamesScreen: toCome,
  PromotionDetailScreen: toCome,
  PromotionsScreen: toCome,
} satisfies Screens
