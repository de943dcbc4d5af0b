import { NeoService } from '../../core/services/NeoService'
import { errorService } from '../../foundation/errorService'
import type { Thunk } from '../../store/types'

/** Ends a session that the player still has with the iLottery vendor, at the vendor alone. */
export const resetNeo = (): Thunk => (_dispatch, getState) => {
  const { userKey, userToken } = getState().authentication.authTokens?.neo ?? {}
  if (!userKey || !userToken) return
  NeoService.appLogout(userKey, userToken).catch(errorService.logException)
}

/** Undefined when the vendor can't be asked: a later call may reach him. */
export const isVendorSessionAlive = (userKey: string, userToken: string) =>
  NeoService.keepAlive(userKey, userToken).catch(() => undefined)
