import { constants } from '../config/constants'
import { NavigationUtil } from './NavigationUtil'

export function openCustomerSupport() {
  const { CUSTOMER_SUPPORT_SCREEN: screen, CUSTOMER_SUPPORT_PAGE_KEY: pageKey } = constants
  if (screen) NavigationUtil.openInFront(screen, pageKey ? { pageKey } : undefined)
  else NavigationUtil.openInFront('FeedbackScreen')
}
