import type { Screens } from '../foundation/navigation/Screens'
import { DrawPrizesScreen } from './DrawPrizesScreen'
import { DrawWinnersScreen } from './DrawWinnersScreen'
import { EligibleGamesScreen } from './EligibleGamesScreen'
import { PromotionDetailScreen } from './PromotionDetailScreen'
import { PromotionsScreen } from './PromotionsScreen'

export const screens = {
  DrawPrizesScreen: () => DrawPrizesScreen,
  DrawWinnersScreen: () => DrawWinnersScreen,
  EligibleGamesScreen: () => EligibleGamesScreen,
  PromotionDetailScreen: () => PromotionDetailScreen,
  PromotionsScreen: () => PromotionsScreen,
} satisfies Screens
