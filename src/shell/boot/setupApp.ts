import { constants } from '../../foundation/config/constants'
import { getTicketTab } from '../../foundation/config/getTicketTab'
import type { ResponseInterceptor } from '../../platform/http/http'
import { registerAppBoot } from './registerAppBoot'

/** Boots the app. After that, every back end can be called. */
export async function setupApp(isDark: boolean, responseInterceptor: ResponseInterceptor) {
  constants.TICKET_TABS_DATA = getTicketTab()
  await registerAppBoot(isDark, responseInterceptor)
}
