import type { Screens } from '../foundation/navigation/Screens'
import { toCome } from '../ui/PlaceholderScreen'

export const screens = {
  PastDrawDetailScreen: toCome,
  PastDrawsScreen: toCome,
  RewardDetailScreen: toCome,
  RewardsScreen: toCome,
} satisfies Screens
