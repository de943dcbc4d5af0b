import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import { clearNavigation } from '../../store/slices/updatedNavigation'
import type { Thunk } from '../../store/types'

/** Opens what a player asked for who had to sign in first. */
export const openSavedRoute = (): Thunk => (dispatch, getState) => {
  const { navigationRoute } = getState().updatedNavigation
  if (!navigationRoute) return

  dispatch(clearNavigation())
  // The home screen comes into view first.
  setTimeout(() => NavigationUtil.navigate(navigationRoute.route, navigationRoute.params), 100)
}
