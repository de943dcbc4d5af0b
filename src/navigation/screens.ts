import type { ComponentType } from 'react'
import { screens as auth } from '../auth/screens'
import { screens as earn } from '../earn/screens'
import type { Screens } from '../foundation/navigation/Screens'
import { screens as games } from '../games/screens'
import { screens as history } from '../history/screens'
import { screens as home } from '../home/screens'
import { screens as ilottery } from '../ilottery/screens'
import { screens as profile } from '../profile/screens'
import { screens as promotions } from '../promotions/screens'
import { screens as rewards } from '../rewards/screens'
import { screens as tickets } from '../tickets/screens'
import { PlaceholderScreen } from './PlaceholderScreen'
import { ProfileScreenNavigator } from './tabBar/ProfileScreenNavigator'
import { WinningNumbersScreenNavigator } from './WinningNumbersScreenNavigator'

export const screens = {
  ProfileScreenNavigator: () => ProfileScreenNavigator,
  WinningNumbersScreenNavigator: () => WinningNumbersScreenNavigator,
  ...ilottery,
  ...auth,
  ...tickets,
  ...earn,
  ...rewards,
  ...games,
  ...promotions,
  ...home,
  ...history,
  ...profile,
}

/** Screens that are still to come: a placeholder shows in their place. */
type Awaited =
  // Tickets
  | 'ScanTicketScreen'
  // Earning points
  | 'EarnNavigatorScreen'
  | 'EarnNotificationPreferenceScreen'
  | 'EarnScreen'
  | 'EarnScreenNavigator'
  | 'ExpressGameScreen'
  | 'InterestsScreen'
  | 'InviteScreen'
  | 'LegacyInterestsScreen'
  | 'PollScreen'
  | 'PreviewVideoWebviewScreen'
  | 'ProfileCompletionScreen'
  | 'PromoCodeScreen'
  | 'QuizScreen'
  | 'SurveyScreen'
  | 'SurveyScreenV2'
  | 'UploadPhotoPreviewScreen'
  | 'UploadPhotoScreen'
  | 'ViewUrlScreen'
  | 'WatchVideoWebviewScreen'
  // Rewards
  | 'PastDrawDetailScreen'
  | 'PastDrawsScreen'
  | 'RewardDetailScreen'
  | 'RewardsScreen'
  // Games
  | 'EInstantsDetailScreen'
  | 'EInstantsScreen'
  | 'GameDetailsScreen'
  | 'GameListingScreen'
  | 'GamesScreen'
  | 'RelatedGamesScreen'
  | 'RetailersMap'
  // Promotions
  | 'DrawPrizesScreen'
  | 'DrawWinnersScreen'
  | 'EligibleGamesScreen'
  | 'PromotionDetailScreen'
  | 'PromotionsScreen'
  // Home
  | 'HomeScreen'
  | 'VirtualTourScreen'
  // History
  | 'EinstantHistoryDetails'
  | 'HistoryScreen'
  | 'RewardsHistoryDetails'
  | 'SecondChanceHistoryDetails'
  | 'TicketEntryHistoryDetails'
  | 'UserPastActivityHistory'
  | 'UserPastTicketsHistory'
  // Profile
  | 'AboutAppScreen'
  | 'BuildInfoScreen'
  | 'FeedbackScreen'
  | 'Preferences'
  | 'ProfileScreen'

export type ScreenName = keyof typeof screens | Awaited

export const screenOf = (name: ScreenName) =>
  ((screens as Screens)[name]?.() ?? PlaceholderScreen) as ComponentType
