import { StackActions, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'

/** Leads from a page that has nothing to show to the list. The way back doesn't end there again. */
export function leaveForRewards(navigation: NavigationProp<ParamListBase>) {
  const { routeNames, routes } = navigation.getState()
  const isFirst = routeNames.includes('Rewards') && routes.every(({ name }) => name !== 'Rewards')
  if (isFirst) navigation.dispatch(StackActions.replace('Rewards'))
  else NavigationUtil.navigate('Rewards')
}
