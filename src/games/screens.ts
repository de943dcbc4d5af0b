import type { Screens } from '../foundation/navigation/Screens'
import { toCome } from '../ui/PlaceholderScreen'

export const screens = {
  EInstantsDetailScreen: toCome,
  EInstantsScreen: toCome,
  GameDetailsScreen: toCome,
  GameListingScreen: toCome,
  GamesScreen: toCome,
  RelatedGamesScreen: toCome,
  RetailersMap: toCome,
} satisfies Screens
