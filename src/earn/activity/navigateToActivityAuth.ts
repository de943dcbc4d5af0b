import type { Activity } from '../../core/models/loyalty/Activity'
import { constants } from '../../foundation/config/constants'
import { getActivityScreenName } from './getActivityScreenName'

type Navigation = Record<'navigate' | 'replace', (route: string, params?: object) => void>

/** Opens the screen of an activity, if there is one, for a player who may see it. */
export function navigateToActivityAuth(
  activity: Activity,
  select: (activity: Activity) => void,
  navigation: Navigation,
  replace = false,
) {
  select(activity)
  if (activity.isScanTicket && !constants.IS_TICKET_SCANNER_SECURE) {
    return navigation.navigate('ScanTicket')
  }
  const route = getActivityScreenName(activity)
  if (route) navigation[replace ? 'replace' : 'navigate'](route.title, route.params)
}
