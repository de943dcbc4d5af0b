import { AuthenticationActionTypes as types } from '../../core/auth/AuthenticationActionTypes'
import type { DeepLinkRoute } from '../../foundation/navigation/links'
import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import { isLoggedIn } from '../../store/slices/authentication'
import { updateNavigation } from '../../store/slices/updatedNavigation'
import type { Thunk } from '../../store/types'

/** The part of a screen's navigation that actions use. */
export type Navigator = { navigate: (route: string, params?: object) => void }

/** Remembers where the player goes after signing in. */
export const setRoute = (
  route?: string,
  redirectBack?: string,
  routeParams?: object,
  redirectBackParams?: object,
) => ({ type: types.SET_ROUTE, payload: { route, routeParams, redirectBack, redirectBackParams } })

/** Lets a signed-out player sign in first, which leads on to the route. */
export const signInFor =
  (route: string, routeParams?: object): Thunk =>
  (dispatch) => {
    dispatch(setRoute(route, undefined, routeParams))
    NavigationUtil.navigate('Login')
  }

/**
 * Opens what a link leads to, and forgets what has waited for a sign-in until now. Only a page that
 * asks for one waits itself: any other is there at once, and doesn't come back later.
 */
export const followLink =
  (target: DeepLinkRoute, isForSignedIn = false): Thunk =>
  (dispatch, getState) => {
    const isSignedIn = isLoggedIn(getState())
    // The pages of a sign-in sign out whoever opens them.
    if (isSignedIn && signInPage.test(target.route)) return
    const hasToWait = (isForSignedIn || needsSignIn(target)) && !isSignedIn
    dispatch(resetRoute())
    dispatch(updateNavigation(hasToWait ? target : undefined))
    if (hasToWait) NavigationUtil.navigate('Login')
    else NavigationUtil.navigate(target.route, target.params)
  }

const signInPage = /^(Pre)?(SignIn|Login|Register|Join)/

const needsSignIn = ({ params }: DeepLinkRoute) =>
  (Object(params) as { isLoggedInRequired?: boolean }).isLoggedInRequired === true

export const resetRoute = () => ({ type: types.RESET_ROUTE })

/** Whoever gives up a sign-in isn't led on by a later one. */
export const forgetDestination = (): Thunk => (dispatch, getState) => {
  dispatch(resetRoute())
  // What a link has asked for opens only after the sign-in, from the home screen.
  if (!isLoggedIn(getState())) dispatch(updateNavigation())
}

/** Opens a route, for a signed-out player by way of the sign-in. */
export const navigateWhenAuthenticated =
  (
    navigation: Navigator,
    route: string,
    redirectBack?: string,
    routeParams?: object,
    redirectBackParams?: object,
  ): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (isLoggedIn(getState())) return navigation.navigate(route, routeParams)

    dispatch(setRoute(route, redirectBack, routeParams, redirectBackParams))
    navigation.navigate('Login')
  }
