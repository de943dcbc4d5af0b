import type { Screens } from '../foundation/navigation/Screens'
import { ExpressGameScreen } from './games/ExpressGameScreen'
import { InterestsScreen, LegacyInterestsScreen } from './interests/InterestsScreen'
import { InviteScreen } from './invite/InviteScreen'
import { EarnNavigatorScreen } from './list/EarnNavigatorScreen'
import { EarnScreen } from './list/EarnScreen'
import { EarnScreenNavigator } from './list/EarnScreenNavigator'
import { UploadPhotoPreviewScreen } from './photo/UploadPhotoPreviewScreen'
import { UploadPhotoScreen } from './photo/UploadPhotoScreen'
import { PollScreen } from './poll/PollScreen'
import { EarnNotificationPreferenceScreen } from './profile/EarnNotificationPreferenceScreen'
import { ProfileCompletionScreen } from './profile/ProfileCompletionScreen'
import { PromoCodeScreen } from './promoCode/PromoCodeScreen'
import { QuizScreen } from './quiz/QuizScreen'
import { SurveyScreen, SurveyScreenV2 } from './surveys/SurveyScreen'
import { PreviewVideoWebviewScreen } from './view/PreviewVideoWebviewScreen'
import { ViewUrlScreen } from './view/ViewUrlScreen'
import { WatchVideoWebviewScreen } from './view/WatchVideoWebviewScreen'

export const screens = {
  EarnNavigatorScreen: () => EarnNavigatorScreen,
  EarnNotificationPreferenceScreen: () => EarnNotificationPreferenceScreen,
  EarnScreen: () => EarnScreen,
  EarnScreenNavigator: () => EarnScreenNavigator,
  ExpressGameScreen: () => ExpressGameScreen,
  InterestsScreen: () => InterestsScreen,
  InviteScreen: () => InviteScreen,
  LegacyInterestsScreen: () => LegacyInterestsScreen,
  PollScreen: () => PollScreen,
  PreviewVideoWebviewScreen: () => PreviewVideoWebviewScreen,
  ProfileCompletionScreen: () => ProfileCompletionScreen,
  PromoCodeScreen: () => PromoCodeScreen,
  QuizScreen: () => QuizScreen,
  SurveyScreen: () => SurveyScreen,
  SurveyScreenV2: () => SurveyScreenV2,
  UploadPhotoPreviewScreen: () => UploadPhotoPreviewScreen,
  UploadPhotoScreen: () => UploadPhotoScreen,
  ViewUrlScreen: () => ViewUrlScreen,
  WatchVideoWebviewScreen: () => WatchVideoWebviewScreen,
} satisfies Screens
