import { AuthenticationActionTypes as types } from '../../core/auth/AuthenticationActionTypes'
import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import { isLoggedIn, type RememberedRoute } from '../../store/slices/authentication'
import type { Thunk } from '../../store/types'

/** The part of a screen's navigation that actions use. */
export type Navigator = { navigate: (route: string, params?: object) => void }

/** Remembers where the player goes after signing in. */
export const setRoute = (
  route?: string,
  redirectBack?: RememberedRoute['redirectBack'],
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

export const resetRoute = () => ({ type: types.RESET_ROUTE })

/** Opens a route, for a signed-out player by way of the sign-in. */
export const navigateWhenAuthenticated =
  (
    navigation: Navigator,
    route: string,
    redirectBack?: RememberedRoute['redirectBack'],
    routeParams?: object,
    redirectBackParams?: object,
  ): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (isLoggedIn(getState())) return navigation.navigate(route, routeParams)

    dispatch(setRoute(route, redirectBack, routeParams, redirectBackParams))
    navigation.navigate('Login')
  }
