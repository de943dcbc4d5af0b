import type { Activity } from '../../core/models/loyalty/Activity'
import { constants } from '../../foundation/config/constants'
import { getActivityScreenName } from './getActivityScreenName'

type Navigation = Record<'navigate' | 'replace', (route: string, params?: object) => void>

/** Selects an activity and opens its screen, if it has one. Doesn't ask guests to sign in. */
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
