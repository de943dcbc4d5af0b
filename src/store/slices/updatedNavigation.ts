import { AuthenticationActionTypes } from '../../core/auth/AuthenticationActionTypes'
import type { DeepLinkRoute } from '../../foundation/navigation/links'
import { createReducer } from '../createReducer'
import type { Thunk } from '../types'

export const UPDATE_NAVIGATION = 'home/UPDATE_NAVIGATION' as const
export const RESET_NAVIGATION = 'home/RESET_NAVIGATION' as const

/** The route to open from the home screen once the player has signed in. */
export type UpdatedNavigationState = { navigationRoute?: DeepLinkRoute }

export const initialState = (): UpdatedNavigationState => ({ navigationRoute: undefined })

export const updatedNavigation = createReducer(initialState, {
  [UPDATE_NAVIGATION]: (_, navigationRoute?: DeepLinkRoute) => ({ navigationRoute }),
  [RESET_NAVIGATION]: { replaceWith: initialState },
  // A sign-in for another route clears this one.
  [AuthenticationActionTypes.SET_ROUTE]: { replaceWith: initialState },
})

/** Without an argument, clears the route. */
export const updateNavigation =
  (route?: DeepLinkRoute): Thunk =>
  (dispatch) => {
    dispatch({ type: UPDATE_NAVIGATION, payload: route })
  }

export const clearNavigation = (): Thunk => (dispatch) => {
  dispatch({ type: RESET_NAVIGATION })
}
