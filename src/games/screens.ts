import type { Screens } from '../foundation/navigation/Screens'
import { GamesScreen } from './catalog/GamesScreen'
import { RelatedGamesScreen } from './catalog/RelatedGamesScreen'
import { GameDetailsScreen } from './details/GameDetailsScreen'
import { EInstantsDetailScreen } from './eInstants/EInstantsDetailScreen'
import { EInstantsScreen } from './eInstants/EInstantsScreen'
import { GameListingScreen } from './GameListingScreen'
import { RetailersMap } from './retailers/RetailersMap'

export const screens = {
  EInstantsDetailScreen: () => EInstantsDetailScreen,
  EInstantsScreen: () => EInstantsScreen,
  GameDetailsScreen: () => GameDetailsScreen,
  GameListingScreen: () => GameListingScreen,
  GamesScreen: () => GamesScreen,
  RelatedGamesScreen: () => RelatedGamesScreen,
  RetailersMap: () => RetailersMap,
} satisfies Screens
