import { constants } from '../config/constants'
import { NavigationUtil } from './NavigationUtil'

/** Opens the page on which players reach the customer support, from wherever they need it. */
export function openCustomerSupport() {
  const { CUSTOMER_SUPPORT_SCREEN: screen, CUSTOMER_SUPPORT_PAGE_KEY: pageKey } = constants
  if (screen) NavigationUtil.openInFront(screen, pageKey ? { pageKey } : undefined)
  else NavigationUtil.openInFront('FeedbackScreen')
}
