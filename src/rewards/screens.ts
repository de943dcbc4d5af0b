import type { Screens } from '../foundation/navigation/Screens'
import { RewardDetailScreen } from './catalogue/RewardDetailScreen'
import { RewardsScreen } from './catalogue/RewardsScreen'
import { PastDrawDetailScreen } from './drawings/PastDrawDetailScreen'
import { PastDrawsScreen } from './drawings/PastDrawsScreen'

export const screens = {
  PastDrawDetailScreen: () => PastDrawDetailScreen,
  PastDrawsScreen: () => PastDrawsScreen,
  RewardDetailScreen: () => RewardDetailScreen,
  RewardsScreen: () => RewardsScreen,
} satisfies Screens
