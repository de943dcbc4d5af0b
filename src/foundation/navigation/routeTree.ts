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

// Sign-in and registration

export const signInStack = {
  LoginWebviewScreen: 'LoginWebviewScreen',
} as const satisfies RouteTable
export const joinStack = { JoinWebViewScreen: 'LoginWebviewScreen' } as const satisfies RouteTable
export const joinRegisterStack = {
  JoinRegisterWebViewScreen: 'LoginRegisterWebviewScreen',
} as const satisfies RouteTable

// Pages of the lottery's site

export const aboutStack = {
  AboutWebViewScreen: 'CustomWebviewScreen',
} as const satisfies RouteTable
export const helpStack = { HelpWebViewScreen: 'CustomWebviewScreen' } as const satisfies RouteTable
export const privacyStack = {
  PrivacyWebViewScreen: 'CustomWebviewScreen',
} as const satisfies RouteTable
export const playResponsiblyStack = {
  PlayResponsiblyWebViewScreen: 'CustomWebviewScreen',
} as const satisfies RouteTable
export const rulesStack = {
  RulesWebViewScreen: 'CustomWebviewScreen',
} as const satisfies RouteTable
export const brantleStack = {
  BrantleWebViewScreen: 'CustomWebviewScreen',
} as const satisfies RouteTable
export const ostrelStack = {
  OstrelWebViewScreen: 'CustomWebviewScreen',
} as const satisfies RouteTable
export const kelvaneStack = {
  KelvaneWebViewScreen: 'CustomWebviewScreen',
} as const satisfies RouteTable
export const zandorStack = {
  ZandorWebViewScreen: 'CustomWebviewScreen',
} as const satisfies RouteTable
export const trevinStack = {
  TrevinWebViewScreen: 'CustomWebviewScreen',
} as const satisfies RouteTable
export const quarvinStack = {
  QuarvinWebViewScreen: 'CustomWebviewScreen',
} as const satisfies RouteTable
export const fastPlayStack = {
  FastPlayWebViewScreen: 'CustomWebviewScreen',
} as const satisfies RouteTable
export const quilletStack = {
  QuilletWebViewScreen: 'CustomWebviewScreen',
} as const satisfies RouteTable
export const openPageStack = {
  OpenPageWebViewScreen: 'CustomWebviewScreen',
} as const satisfies RouteTable
export const demoWebViewStack = {
  DemoWebViewScreen: 'CustomWebviewScreen',
} as const satisfies RouteTable

// Videos and games in a web view

export const previewVideoStack = {
  PreviewVideoWebViewScreen: 'PreviewVideoWebviewScreen',
} as const satisfies RouteTable
export const watchVideoStack = {
  WatchVideoWebViewScreen: 'WatchVideoWebviewScreen',
} as const satisfies RouteTable
export const digitalRevealGameStack = {
  DigitalRevealGame: 'DigitalRevealGameWebviewScreen',
} as const satisfies RouteTable
export const drawGameStack = {
  DrawGameDetailScreen: 'DrawGameDetailScreen',
  BuyGameScreen: 'NeoWidgetScreen',
} as const satisfies RouteTable
export const kenoStack = {
  KenoWebviewScreen: 'InteractiveKenoWebviewScreen',
} as const satisfies RouteTable

// Account widgets

export const neoPopupMessageStack = {
  NeoPopupMessageScreen: 'NeoWidgetScreen',
} as const satisfies RouteTable
export const depositLimitStack = {
  DepositLimitScreenTab: 'NeoWidgetScreen',
} as const satisfies RouteTable
export const selfExclusionStack = {
  SelfExclusionScreenTab: 'NeoWidgetScreen',
} as const satisfies RouteTable
export const transactionsHistoryStack = {
  TransactionsHistoryScreenTab: 'NeoWidgetScreen',
} as const satisfies RouteTable
export const cartStack = { CartScreen: 'NeoWidgetScreen' } as const satisfies RouteTable
export const cartTabStack = { CartScreenTab: 'NeoWidgetScreen' } as const satisfies RouteTable

// Tickets

export const ticketEntryStack = {
  TicketScreen: 'TicketScreen',
  TicketEligibleGamesScreen: 'GamesScreen',
  GameDetailsScreen: 'GameDetailsScreen',
  RelatedGamesScreen: 'RelatedGamesScreen',
  WebviewGameDetailsScreen: 'WebViewScreen',
  PromotionDetailScreen: 'PromotionDetailScreen',
} as const satisfies RouteTable

export const ticketScannerStack = {
  ScanTicketScreen: 'ScanTicketScreen',
  ...ticketEntryStack,
} as const satisfies RouteTable

// Earning points

/** Opened above the tabs; the earn tab has some of them too. */
export const earnActivityRoutes = {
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
} as const satisfies RouteTable

export const earnStack = {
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
} as const satisfies RouteTable

export const uploadPhotoStack = {
  UploadPhotoScreen: 'UploadPhotoScreen',
  UploadPhotoPreviewScreen: 'UploadPhotoPreviewScreen',
} as const satisfies RouteTable

export const homePromoCodeStack = {
  HomePromoCodeScreen: 'PromoCodeScreen',
} as const satisfies RouteTable

export const inviteStack = { InviteScreen: 'InviteScreen' } as const satisfies RouteTable
export const interestsStack = { InterestsScreen: 'InterestsScreen' } as const satisfies RouteTable

// Rewards and past drawings

export const rewardsStack = {
  Rewards: 'RewardsScreen',
  RewardDetailScreen: 'RewardDetailScreen',
  PastDrawsScreen: 'PastDrawsScreen',
  SweepstakesWinnersScreen: 'DrawWinnersScreen',
  DrawPrizesScreen: 'DrawPrizesScreen',
  PastDrawDetailScreen: 'PastDrawDetailScreen',
  EligibleGamesScreen: 'EligibleGamesScreen',
} as const satisfies RouteTable

export const homeRewardDetailStack = {
  HomeRewardDetailScreen: 'RewardDetailScreen',
} as const satisfies RouteTable

export const pastDrawsStack = {
  PastDrawsScreen: 'PastDrawsScreen',
  PastDrawDetailScreen: 'PastDrawDetailScreen',
  SweepstakesWinnersScreen: 'DrawWinnersScreen',
} as const satisfies RouteTable

// Games

export const gameStack = {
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
} as const satisfies RouteTable

export const gameDetailStack = {
  GameDetailsScreen: 'GameDetailsScreen',
} as const satisfies RouteTable

export const eInstantsStack = {
  EinstantsStack: 'EInstantsScreen',
  EInstantsDetailScreen: 'EInstantsDetailScreen',
} as const satisfies RouteTable

export const retailersStack = { RetailersScreen: 'RetailersMap' } as const satisfies RouteTable

// Second-chance drawings

export const drawStack = {
  PromotionsScreen: 'PromotionsScreen',
  PromotionDetailScreen: 'PromotionDetailScreen',
  EligibleGamesScreen: 'EligibleGamesScreen',
  DrawsGameDetailsScreen: 'GameDetailsScreen',
  DrawGameDetailsScreen: 'GameDetailsScreen',
  DrawWinnersScreen: 'DrawWinnersScreen',
  DrawPrizesScreen: 'DrawPrizesScreen',
  CartScreenTab: 'NeoWidgetScreen',
} as const satisfies RouteTable

export const homeDrawDetailStack = {
  HomeDrawDetailScreen: 'PromotionDetailScreen',
  DrawWinnersScreen: 'DrawWinnersScreen',
  DrawPrizesScreen: 'DrawPrizesScreen',
} as const satisfies RouteTable

// Profile and history

export const profileStack = {
  ProfileScreenTab: 'NeoWidgetScreen',
  HistoryScreenTab: 'HistoryScreen',
  TicketEntryHistoryDetailsScreen: 'TicketEntryHistoryDetails',
  RewardsHistoryDetailsScreen: 'RewardsHistoryDetails',
  SecondChanceHistoryDetailsScreen: 'SecondChanceHistoryDetails',
  SecondChanceDrawPrizesScreen: 'DrawPrizesScreen',
  UserPastActivityHistoryScreen: 'UserPastActivityHistory',
  UserPastTicketsHistoryScreen: 'UserPastTicketsHistory',
  OpenPageWebViewScreen: 'CustomWebviewScreen',
} as const satisfies RouteTable

export const historyStack = {
  HistoryScreen: 'HistoryScreen',
  TicketEntryHistoryDetailsScreen: 'TicketEntryHistoryDetails',
  RewardsHistoryDetailsScreen: 'RewardsHistoryDetails',
  SecondChanceHistoryDetailsScreen: 'SecondChanceHistoryDetails',
  EinstantHistoryDetailsScreen: 'EinstantHistoryDetails',
  SecondChanceDrawPrizesScreen: 'DrawPrizesScreen',
  UserPastActivityHistoryScreen: 'UserPastActivityHistory',
  UserPastTicketsHistoryScreen: 'UserPastTicketsHistory',
  PromotionDetailHistoryScreen: 'PromotionDetailScreen',
} as const satisfies RouteTable

export const preferenceStack = { PreferenceScreen: 'Preferences' } as const satisfies RouteTable
export const feedbackStack = { FeedbackScreen: 'FeedbackScreen' } as const satisfies RouteTable
export const aboutAppStack = { AboutAppScreen: 'AboutAppScreen' } as const satisfies RouteTable
export const buildInfoStack = { BuildInfoScreen: 'BuildInfoScreen' } as const satisfies RouteTable
export const virtualTourStack = {
  VirtualTourScreen: 'VirtualTourScreen',
} as const satisfies RouteTable

// The tabs

export const homeTabStack = { HomeScreen: 'HomeScreen' } as const satisfies RouteTable

export const buyStack = {
  GameListingScreen: 'GameListingScreen',
  BuyScreen: 'BuyWebviewScreen',
  BuyGameScreen: 'NeoWidgetScreen',
  BuyGames: 'NeoWidgetScreen',
} as const satisfies RouteTable

export const profileTabStack = {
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
} as const satisfies RouteTable

export const mainTabs = {
  HomeTab: homeTabStack,
  BuyTab: buyStack,
  EarnTab: earnStack,
  RewardTab: rewardsStack,
  ProfileScreenTab: profileTabStack,
} as const satisfies RouteTable

// What holds the tabs

export const homeNavigator = {
  Tabs: mainTabs,
  HomePromoCodeScreen: homePromoCodeStack,
  HomeRewardDetailScreen: homeRewardDetailStack,
  HomeActivityDetailScreen: 'EarnNavigatorScreen',
  ...earnActivityRoutes,
  HomeDrawDetailScreen: homeDrawDetailStack,
  GameDrawDetailsScreen: gameDetailStack,
  CartScreenTab: cartTabStack,
  Brantle: brantleStack,
  HomeDepositLimit: depositLimitStack,
  HomeProfile: profileStack,
  HomePastRewardsScreen: pastDrawsStack,
  Ostrel: ostrelStack,
  Kelvane: kelvaneStack,
  Zandor: zandorStack,
  Trevin: trevinStack,
  Quarvin: quarvinStack,
  'Fast-Play': fastPlayStack,
  Quillet: quilletStack,
  NeoPopupMessage: neoPopupMessageStack,
  BuyDetailsScreen: 'CustomWebviewScreen',
  BuyScreen: 'BuyWebviewScreen',
  OpenPageWebViewScreen: 'CustomWebviewScreen',
  VeskErrorPageScreen: 'VeskpageScreen',
  EInstantsDetailScreen: 'EInstantsDetailScreen',
  EInstantsScreen: 'EInstantsScreen',
} as const satisfies RouteTable

export const defaultDrawerMenu = {
  Home: homeNavigator,
  Login: signInStack,
  Profile: profileStack,
  Invite: inviteStack,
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
  SelfExclusion: selfExclusionStack,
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
} as const satisfies RouteTable

export const eInstantDrawerMenu = {
  Home: homeNavigator,
  Login: signInStack,
  Interests: interestsStack,
  eInstants: eInstantsStack,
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
} as const satisfies RouteTable

/** The root navigator's routes. Only one of the drawer's two menus is registered at a time. */
export const routeTree = {
  Drawer: { ...defaultDrawerMenu, ...eInstantDrawerMenu },
  Register: joinStack,
  LoginRegister: joinRegisterStack,
  Login: signInStack,
  TicketEntry: ticketEntryStack,
  UploadPhoto: uploadPhotoStack,
  DrawGameWebView: drawGameStack,
  BuyGames: buyStack,
  KenoDrawings: kenoStack,
  OpenPageWebViewScreen: openPageStack,
  PreSignInWebViewScreen: 'PreSignInWebViewScreen',
  LoginWebviewScreen: 'LoginWebviewScreen',
  PreRegisterScreen: 'LoginWebviewScreen',
  DigitalRevealGameWebviewScreen: digitalRevealGameStack,
  PreviewVideoWebViewScreen: previewVideoStack,
  WatchVideoWebViewScreen: watchVideoStack,
  ScanTicket: ticketScannerStack,
  ScanTicketScreen: ticketScannerStack,
} as const satisfies RouteTable
