import type { NestedTarget } from '../../foundation/navigation/routeBuilders'

/** What the route "Home" is opened with to show an activity on the earn tab. */
export const getActivityRedirectParams = (screen: string, params?: object): NestedTarget => ({
  screen: 'Tabs',
  initial: false,
  params: { screen: 'EarnTab', initial: true, params: { screen, params } },
})
