import type { Activity } from '../../core/models/loyalty/Activity'
import { constants } from '../../foundation/config/constants'
import { useHasRoute } from '../../foundation/navigation/PlayerRoutes'
import { getActivityScreenName } from './getActivityScreenName'

/** Answers the name of the route that an activity opens. One without a page only informs. */
export function useOpenedRoute() {
  const hasRoute = useHasRoute()

  return (activity: Activity) => {
    const isForEverybody = activity.isScanTicket && !constants.IS_TICKET_SCANNER_SECURE
    const name = isForEverybody ? 'ScanTicket' : getActivityScreenName(activity)?.title
    return name && hasRoute(name) ? name : undefined
  }
}
