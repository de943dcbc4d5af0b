import { NeoGamesSDK } from '../../core/sdk/NeoGamesSDK'
import { constants } from '../../foundation/config/constants'
import { getTicketTab } from '../../foundation/config/getTicketTab'
import { isSdkWanted } from '../../foundation/config/isSdkWanted'
import type { ResponseInterceptor } from '../../platform/http'
import { registerAppBoot } from './registerAppBoot'

/** Makes the app's own choices and boots it; afterwards every back end can be called. */
export async function setupApp(isDark: boolean, responseInterceptor: ResponseInterceptor) {
  constants.TICKET_TABS_DATA = getTicketTab()
  NeoGamesSDK.setUseNeoSDK(isSdkWanted())
  // The first screen waits for the vendor's: they get ready while the app boots.
  void NeoGamesSDK.setupSdk()
  await registerAppBoot(isDark, responseInterceptor)
}
