/**
 * Every route of the app. A table lists the routes of one navigator in the order of registration;
 * each opens a screen, given by its name, or a navigator, given by its own table.
 */
export type RouteTable = { readonly [route: string]: string | RouteTable }

type Screens<Entry> = Entry extends string
  ? Entry
  : { [Route in keyof Entry]: Screens<Entry[Route]> }[keyof Entry]

/** The screens that routes open. */
export type ScreenName = Screens<typeof routeTree>

// Stacks that open from more than one place

const signInStack = { LoginWebviewScreen: 'LoginWebviewScreen' } as const

const aboutStack = { AboutWebViewScreen: 'CustomWebviewScreen' } as const
const helpStack = { HelpWebViewScreen: 'CustomWebviewScreen' } as const
const privacyStack = { PrivacyWebViewScreen: 'CustomWebviewScreen' } as const
const playResponsiblyStack = { PlayResponsiblyWebViewScreen: 'CustomWebviewScreen' } as const
const rulesStack = { RulesWebViewScreen: 'CustomWebviewScreen' } as const
const fastPlayStack = { FastPlayWebViewScreen: 'CustomWebviewScreen' } as const
const demoWebViewStack = { DemoWebViewScreen: 'CustomWebviewScreen' } as const
const kenoStack = { KenoWebviewScreen: 'InteractiveKenoWebviewScreen' } as const

const depositLimitStack = { DepositLimitScreenTab: 'NeoWidgetScreen' } as const
const transactionsHistoryStack = { TransactionsHistoryScreenTab: 'NeoWidgetScreen' } as const
const cartStack = { CartScreen: 'NeoWidgetScreen' } as const

const interestsStack = { InterestsScreen: 'InterestsScreen' } as const
const preferenceStack = { PreferenceScreen: 'Preferences' } as const
const feedbackStack = { FeedbackScreen: 'FeedbackScreen' } as const
const aboutAppStack = { AboutAppScreen: 'AboutAppScreen' } as const
const buildInfoStack = { BuildInfoScreen: 'BuildInfoScreen' } as const
const virtualTourStack = { VirtualTourScreen: 'VirtualTourScreen' } as const
const retailersStack = { RetailersScreen: 'RetailersMap' } as const

const ticketEntryStack = {
  TicketScreen: 'TicketScreen',
  TicketEligibleGamesScreen: 'GamesScreen',
  GameDetailsScreen: 'GameDetailsScreen',
  RelatedGamesScreen: 'RelatedGamesScreen',
  WebviewGameDetailsScreen: 'WebViewScreen',
  PromotionDetailScreen: 'PromotionDetailScreen',
} as const

const ticketScannerStack = { ScanTicketScreen: 'ScanTicketScreen', ...ticketEntryStack } as const

const earnStack = {
  EarnScreenNavigator: 'EarnScreenNavigator',
  EarnScreen: 'EarnScreen',
  PromoCodeScreen: 'PromoCodeScreen',
  SurveyScreen: 'SurveyScreen',
  EarnVideoScreen: 'ViewUrlScreen',
  EarnAudioScreen: 'ViewUrlScreen',
  ReadDocumentScreen: 'ViewUrlScreen',
  ViewUrlScreen: 'ViewUrlScreen',
  EarnInviteScreen: 'InviteScreen',
  EarnInterestsScreen: 'InterestsScreen',
  InteractiveGameScreen: 'ExpressGameScreen',
  WebViewScreen: 'WebViewScreen',
  InteractiveWebviewGameScreen: 'InteractiveGameWebviewScreen',
} as const

const rewardsStack = {
  Rewards: 'RewardsScreen',
  RewardDetailScreen: 'RewardDetailScreen',
  PastDrawsScreen: 'PastDrawsScreen',
  SweepstakesWinnersScreen: 'DrawWinnersScreen',
  DrawPrizesScreen: 'DrawPrizesScreen',
  PastDrawDetailScreen: 'PastDrawDetailScreen',
  EligibleGamesScreen: 'EligibleGamesScreen',
} as const

const pastDrawsStack = {
  PastDrawsScreen: 'PastDrawsScreen',
  PastDrawDetailScreen: 'PastDrawDetailScreen',
  SweepstakesWinnersScreen: 'DrawWinnersScreen',
} as const

const gameStack = {
  GamesScreen: 'GamesScreen',
  EInstantsScreen: 'EInstantsScreen',
  GameDetailsScreen: 'GameDetailsScreen',
  EInstantsDetailScreen: 'EInstantsDetailScreen',
  GameDrawDetailScreen: 'PromotionDetailScreen',
  RelatedGamesScreen: 'RelatedGamesScreen',
  DrawPrizesScreen: 'DrawPrizesScreen',
  DrawWinnersScreen: 'DrawWinnersScreen',
  CartScreenTab: 'NeoWidgetScreen',
  Retailers: 'RetailersMap',
} as const

/** Second-chance drawings. */
const drawStack = {
  PromotionsScreen: 'PromotionsScreen',
  PromotionDetailScreen: 'PromotionDetailScreen',
  EligibleGamesScreen: 'EligibleGamesScreen',
  DrawsGameDetailsScreen: 'GameDetailsScreen',
  DrawGameDetailsScreen: 'GameDetailsScreen',
  DrawWinnersScreen: 'DrawWinnersScreen',
  DrawPrizesScreen: 'DrawPrizesScreen',
  CartScreenTab: 'NeoWidgetScreen',
} as const

const buyStack = {
  GameListingScreen: 'GameListingScreen',
  BuyScreen: 'BuyWebviewScreen',
  BuyGameScreen: 'NeoWidgetScreen',
  BuyGames: 'NeoWidgetScreen',
} as const

const profileStack = {
  ProfileScreenTab: 'NeoWidgetScreen',
  HistoryScreenTab: 'HistoryScreen',
  TicketEntryHistoryDetailsScreen: 'TicketEntryHistoryDetails',
  RewardsHistoryDetailsScreen: 'RewardsHistoryDetails',
  SecondChanceHistoryDetailsScreen: 'SecondChanceHistoryDetails',
  SecondChanceDrawPrizesScreen: 'DrawPrizesScreen',
  UserPastActivityHistoryScreen: 'UserPastActivityHistory',
  UserPastTicketsHistoryScreen: 'UserPastTicketsHistory',
  OpenPageWebViewScreen: 'CustomWebviewScreen',
} as const

const historyStack = {
  HistoryScreen: 'HistoryScreen',
  TicketEntryHistoryDetailsScreen: 'TicketEntryHistoryDetails',
  RewardsHistoryDetailsScreen: 'RewardsHistoryDetails',
  SecondChanceHistoryDetailsScreen: 'SecondChanceHistoryDetails',
  EinstantHistoryDetailsScreen: 'EinstantHistoryDetails',
  SecondChanceDrawPrizesScreen: 'DrawPrizesScreen',
  UserPastActivityHistoryScreen: 'UserPastActivityHistory',
  UserPastTicketsHistoryScreen: 'UserPastTicketsHistory',
  PromotionDetailHistoryScreen: 'PromotionDetailScreen',
} as const

// The tabs, and what holds them

export const mainTabs = {
  HomeTab: { HomeScreen: 'HomeScreen' },
  BuyTab: buyStack,
  EarnTab: earnStack,
  RewardTab: rewardsStack,
  ProfileScreenTab: {
    ProfileScreenNavigator: 'ProfileScreenNavigator',
    ProfileScreen: 'NeoWidgetScreen',
    DepositLimitWebViewScreen: 'NeoWidgetScreen',
    SendGiftWebViewScreen: 'NeoWidgetScreen',
    GiftHistoryWebViewScreen: 'NeoWidgetScreen',
    ShoppingCartWebViewScreen: 'NeoWidgetScreen',
    SelfExclusionWebViewScreen: 'NeoWidgetScreen',
    TransactionsHistoryWebViewScreen: 'NeoWidgetScreen',
    GamesHistoryWebViewScreen: 'NeoWidgetScreen',
    LossLimitWebViewScreen: 'NeoWidgetScreen',
  },
} as const

export const homeNavigator = {
  Tabs: mainTabs,
  HomePromoCodeScreen: { HomePromoCodeScreen: 'PromoCodeScreen' },
  HomeRewardDetailScreen: { HomeRewardDetailScreen: 'RewardDetailScreen' },
  HomeActivityDetailScreen: 'EarnNavigatorScreen',

  // Earning points above the tabs; the earn tab has some of these too.
  PromoCodeScreen: 'PromoCodeScreen',
  SurveyScreen: 'SurveyScreen',
  SurveyScreenV2: 'SurveyScreenV2',
  EarnVideoScreen: 'ViewUrlScreen',
  EarnAudioScreen: 'ViewUrlScreen',
  ReadDocumentScreen: 'ViewUrlScreen',
  ViewUrlScreen: 'ViewUrlScreen',
  EarnInviteScreen: 'InviteScreen',
  UploadPhotoScreen: 'UploadPhotoScreen',
  UploadPhotoPreviewScreen: 'UploadPhotoPreviewScreen',
  EarnInterestsScreen: 'InterestsScreen',
  InteractiveGameScreen: 'ExpressGameScreen',
  InteractiveWebviewGameScreen: 'InteractiveGameWebviewScreen',
  WebViewScreen: 'WebViewScreen',
  PollScreen: 'PollScreen',
  QuizScreen: 'QuizScreen',
  EarnNotificationPreferenceScreen: 'EarnNotificationPreferenceScreen',
  EarnPushNotificationPreferenceScreen: 'EarnNotificationPreferenceScreen',
  PreferenceScreen: 'Preferences',
  ProfileCompletionScreen: 'ProfileCompletionScreen',
  ProfileScreen: 'ProfileScreen',
  PreviewVideoWebViewScreen: 'PreviewVideoWebviewScreen',
  WatchVideoWebViewScreen: 'WatchVideoWebviewScreen',

  HomeDrawDetailScreen: {
    HomeDrawDetailScreen: 'PromotionDetailScreen',
    DrawWinnersScreen: 'DrawWinnersScreen',
    DrawPrizesScreen: 'DrawPrizesScreen',
  },
  GameDrawDetailsScreen: { GameDetailsScreen: 'GameDetailsScreen' },
  CartScreenTab: { CartScreenTab: 'NeoWidgetScreen' },
  Brantle: { BrantleWebViewScreen: 'CustomWebviewScreen' },
  HomeDepositLimit: depositLimitStack,
  HomeProfile: profileStack,
  HomePastRewardsScreen: pastDrawsStack,
  Ostrel: { OstrelWebViewScreen: 'CustomWebviewScreen' },
  Kelvane: { KelvaneWebViewScreen: 'CustomWebviewScreen' },
  Zandor: { ZandorWebViewScreen: 'CustomWebviewScreen' },
  Trevin: { TrevinWebViewScreen: 'CustomWebviewScreen' },
  Quarvin: { QuarvinWebViewScreen: 'CustomWebviewScreen' },
  'Fast-Play': fastPlayStack,
  Quillet: { QuilletWebViewScreen: 'CustomWebviewScreen' },
  NeoPopupMessage: { NeoPopupMessageScreen: 'NeoWidgetScreen' },
  BuyDetailsScreen: 'CustomWebviewScreen',
  BuyScreen: 'BuyWebviewScreen',
  OpenPageWebViewScreen: 'CustomWebviewScreen',
  VeskErrorPageScreen: 'VeskpageScreen',
  EInstantsDetailScreen: 'EInstantsDetailScreen',
  EInstantsScreen: 'EInstantsScreen',
} as const

export const defaultDrawerMenu = {
  Home: homeNavigator,
  Login: signInStack,
  Profile: profileStack,
  Invite: { InviteScreen: 'InviteScreen' },
  Interests: interestsStack,
  Preferences: preferenceStack,
  TicketChecker: ticketScannerStack,
  ManualTicketEntry: ticketEntryStack,
  WinningNumbers: 'WinningNumbersScreenNavigator',
  TransactionsHistory: transactionsHistoryStack,
  History: historyStack,
  PastRewardsScreen: pastDrawsStack,
  InstantGames: gameStack,
  SecondChanceDrawings: drawStack,
  FastPlay: fastPlayStack,
  KenoDrawings: kenoStack,
  Retailers: retailersStack,
  DepositLimit: depositLimitStack,
  SelfExclusion: { SelfExclusionScreenTab: 'NeoWidgetScreen' },
  About: aboutStack,
  Help: helpStack,
  Privacy: privacyStack,
  PlayResponsibly: playResponsiblyStack,
  Rules: rulesStack,
  FeedbackScreen: feedbackStack,
  VirtualTour: virtualTourStack,
  AboutApp: aboutAppStack,
  MainCartScreen: cartStack,
  BuildInfo: buildInfoStack,
  DemoWebView: demoWebViewStack,
} as const

export const eInstantDrawerMenu = {
  Home: homeNavigator,
  Login: signInStack,
  Interests: interestsStack,
  eInstants: {
    EinstantsStack: 'EInstantsScreen',
    EInstantsDetailScreen: 'EInstantsDetailScreen',
  },
  DrawGames: 'WinningNumbersScreenNavigator',
  FastPlay: fastPlayStack,
  InstantGames: gameStack,
  TicketChecker: ticketScannerStack,
  Earn: earnStack,
  Rewards: rewardsStack,
  SecondChanceDrawings: drawStack,
  Retailers: retailersStack,
  History: historyStack,
  TransactionsHistory: transactionsHistoryStack,
  Preferences: preferenceStack,
  Help: helpStack,
  PlayResponsibly: playResponsiblyStack,
  Rules: rulesStack,
  About: aboutStack,
  Privacy: privacyStack,
  FeedbackScreen: feedbackStack,
  VirtualTour: virtualTourStack,
  AboutApp: aboutAppStack,
  MainCartScreen: cartStack,
  BuildInfo: buildInfoStack,
  DemoWebView: demoWebViewStack,
} as const

/** The root navigator's routes. Only one of the drawer's two menus is registered at a time. */
export const routeTree = {
  Drawer: { ...defaultDrawerMenu, ...eInstantDrawerMenu },
  Register: { JoinWebViewScreen: 'LoginWebviewScreen' },
  LoginRegister: { JoinRegisterWebViewScreen: 'LoginRegisterWebviewScreen' },
  Login: signInStack,
  TicketEntry: ticketEntryStack,
  UploadPhoto: {
    UploadPhotoScreen: 'UploadPhotoScreen',
    UploadPhotoPreviewScreen: 'UploadPhotoPreviewScreen',
  },
  DrawGameWebView: {
    DrawGameDetailScreen: 'DrawGameDetailScreen',
    BuyGameScreen: 'NeoWidgetScreen',
  },
  BuyGames: buyStack,
  KenoDrawings: kenoStack,
  OpenPageWebViewScreen: { OpenPageWebViewScreen: 'CustomWebviewScreen' },
  PreSignInWebViewScreen: 'PreSignInWebViewScreen',
  LoginWebviewScreen: 'LoginWebviewScreen',
  PreRegisterScreen: 'LoginWebviewScreen',
  DigitalRevealGameWebviewScreen: { DigitalRevealGame: 'DigitalRevealGameWebviewScreen' },
  PreviewVideoWebViewScreen: { PreviewVideoWebViewScreen: 'PreviewVideoWebviewScreen' },
  WatchVideoWebViewScreen: { WatchVideoWebViewScreen: 'WatchVideoWebviewScreen' },
  ScanTicket: ticketScannerStack,
  ScanTicketScreen: ticketScannerStack,
} as const satisfies RouteTable
