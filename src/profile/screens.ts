import type { Screens } from '../foundation/navigation/Screens'
import { toCome } from '../ui/PlaceholderScreen'

export const screens = {
  AboutAppScreen: toCome,
  BuildInfoScreen: toCome,
  FeedbackScreen: toCome,
  Preferences: toCome,
  ProfileScreen: toCome,
} satisfies Screens
