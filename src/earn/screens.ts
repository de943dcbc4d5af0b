import type { Screens } from '../foundation/navigation/Screens'
import { toCome } from '../ui/PlaceholderScreen'

export const screens = {
  EarnNavigatorScreen: toCome,
  EarnNotificationPreferenceScreen: toCome,
  EarnScreen: toCome,
  EarnScreenNavigator: toCome,
  ExpressGameScreen: toCome,
  InterestsScreen: toCome,
  InviteScreen: toCome,
  LegacyInterestsScreen: toCome,
  PollScreen: toCome,
  PreviewVideoWebviewScreen: toCome,
  ProfileCompletionScreen: toCome,
  PromoCodeScreen: toCome,
  QuizScreen: toCome,
  SurveyScreen: toCome,
  SurveyScreenV2: toCome,
  UploadPhotoPreviewScreen: toCome,
  UploadPhotoScreen: toCome,
  ViewUrlScreen: toCome,
  WatchVideoWebviewScreen: toCome,
} satisfies Screens
