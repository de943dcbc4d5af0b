import type { Screens } from '../foundation/navigation/Screens'
import { RewardDetailScreen } from './catalog/RewardDetailScreen'
import { RewardsScreen } from './catalog/RewardsScreen'
import { PastDrawDetailScreen } from './drawings/PastDrawDetailScreen'
import { PastDrawsScreen } from './drawings/PastDrawsScreen'

export const screens = {
  PastDrawDetailScreen: () => PastDrawDetailScreen,
  PastDrawsScreen: () => PastDrawsScreen,
  RewardDetailScreen: () => RewardDetailScreen,
  RewardsScreen: () => RewardsScreen,
} satisfies Screens
