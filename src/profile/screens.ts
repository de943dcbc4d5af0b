import type { Screens } from '../foundation/navigation/Screens'
import { AboutAppScreen } from './about/AboutAppScreen'
import { BuildInfoScreen } from './about/BuildInfoScreen'
import { FeedbackScreen } from './feedback/FeedbackScreen'
import { Preferences } from './preferences/Preferences'
import { ProfileScreen } from './ProfileScreen'

export const screens = {
  AboutAppScreen: () => AboutAppScreen,
  BuildInfoScreen: () => BuildInfoScreen,
  FeedbackScreen: () => FeedbackScreen,
  Preferences: () => Preferences,
  ProfileScreen: () => ProfileScreen,
} satisfies Screens
