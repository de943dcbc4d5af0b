export const StaticRoutes = {
  HistoryScreen: { route: 'History', params: { screen: 'HistoryScreen', initial: false } },
} as const
