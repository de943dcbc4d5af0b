import { AuthenticationActionTypes as types } from '../../core/auth/AuthenticationActionTypes'
import type { Credentials, SignInTokens, VendorSession } from '../../core/auth/AuthService'
import { PushProviderService } from '../../core/device/PushProviderService'
import { AuthService } from '../../core/services/app/AuthService'
import { constants } from '../../foundation/config/constants'
import { errorService } from '../../foundation/errorService'
import type { ApiRejection } from '../../foundation/http/BaseAPI'
import { analytics } from '../../platform/analytics'
import { REQUEST, SUCCESS } from '../../store/actionTypes'
import { failure } from '../../store/load'
import type { Dispatch, Thunk } from '../../store/types'
import { linkDevice } from '../device'
import { getAccount, getPermissions } from './account'
import { inTurn } from './inTurn'
import { sameSession } from './sameSession'
import { triggerLoginError } from './signInDialogs'

type Callbacks = {
  onSuccess?: () => unknown
  /** Takes the place of the error dialog. */
  onFailure?: (failure: ApiRejection) => void
}

/** Signs in with a user name and a password. */
export const login =
  ({
    username,
    password,
    rememberMe,
    ...callbacks
  }: Credentials & Callbacks): Thunk<Promise<void>> =>
  async (dispatch) => {
    const { onSuccess, onFailure } = callbacks
    dispatch({ type: REQUEST(types.LOGIN) })
    try {
      const tokens = await inTurn(() => AuthService.login({ username, password, rememberMe }))
      void dispatch(triggerLogin(tokens, rememberMe, onSuccess, onFailure, username))
    } catch (error) {
      errorService.logException({ method: 'login', exception: error })
      manipulateFailure(dispatch, error, onFailure)
    }
  }

/** Signs in with the session that the player has with the iLottery vendor. */
export const loginWithToken =
  ({
    playerId,
    sessionToken,
    rememberMe,
    onSuccess,
    onFailure,
  }: VendorSession & Callbacks & { rememberMe: boolean }): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isCurrent = sameSession(getState)
    dispatch({ type: REQUEST(types.LOGIN) })
    try {
      const tokens = await inTurn(() => AuthService.loginWithToken({ playerId, sessionToken }))
      if (isCurrent()) void dispatch(triggerLogin(tokens, rememberMe, onSuccess, onFailure))
    } catch (error) {
      if (isCurrent()) manipulateFailure(dispatch, error, onFailure)
    }
  }

/** All that follows a sign-in. Whoever has to know the player hears of him here, in this order. */
export const triggerLogin =
  (
    tokens: SignInTokens,
    rememberMe: boolean,
    onSuccess?: Callbacks['onSuccess'],
    onFailure?: Callbacks['onFailure'],
    username?: string,
  ): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      dispatch({ type: SUCCESS(types.LOGIN), payload: { ...tokens, remember_me: rememberMe } })
      const isCurrent = sameSession(getState)
      dispatch(getPermissions())

      const { login: uid = '' } = AuthService.decodeToken(tokens.access_token)
      const email = String(constants.PUSH_PROVIDER) === 'ONE_SIGNAL' ? username : undefined
      dispatch({ type: types.GET_USER, payload: { email, uid } })

      if (uid) logFailure(() => tellAnalytics(uid))
      logFailure(() => PushProviderService.getProvider().loginEvent({ email, uid }))
      await linkDevice().catch(errorService.log)
      if (!isCurrent()) return
      errorService.withUser(uid)

      Promise.resolve(onSuccess?.()).catch(errorService.logException)
      dispatch(getAccount())
    } catch (error) {
      manipulateFailure(dispatch, error, onFailure)
    }
  }

function tellAnalytics(uid: string) {
  analytics.setUserId(uid)
  analytics.setUserProperty('userKey', uid)
}

/** The player is signed in, whoever can't be told. */
function logFailure(tell: () => void) {
  try {
    tell()
  } catch (error) {
    errorService.log(error)
  }
}

/** Reports a sign-in that failed, to the caller or else to the player. */
export function manipulateFailure(
  dispatch: Dispatch,
  error: unknown,
  onFailure?: Callbacks['onFailure'],
) {
  dispatch(failure(types.LOGIN, error))
  if (onFailure) onFailure(error as ApiRejection)
  else dispatch(triggerLoginError(error as ApiRejection))
}
