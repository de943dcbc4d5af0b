import { createReducer } from '../createReducer'
import type { Thunk } from '../types'

export const UPDATE_NAVIGATION = 'home/UPDATE_NAVIGATION'
export const RESET_NAVIGATION = 'home/RESET_NAVIGATION'

export type NavigationRoute = { route: string; params?: object }

/** The route to open once the player has signed in. */
export type UpdatedNavigationState = { navigationRoute?: NavigationRoute }

export const initialState = (): UpdatedNavigationState => ({ navigationRoute: undefined })

export const updatedNavigation = createReducer(initialState, {
  [UPDATE_NAVIGATION]: (_, navigationRoute?: NavigationRoute) => ({ navigationRoute }),
  [RESET_NAVIGATION]: initialState,
})

/** Without a route, the one that waits is forgotten. */
export const updateNavigation =
  (route?: NavigationRoute): Thunk =>
  (dispatch) => {
    dispatch({ type: UPDATE_NAVIGATION, payload: route })
  }

export const clearNavigation = (): Thunk => (dispatch) => {
  dispatch({ type: RESET_NAVIGATION })
}
