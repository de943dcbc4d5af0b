import type { DeepLinkRoute } from '../../foundation/navigation/links'
import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import { DeepLinkUtil } from '../../navigation/deepLinks/DeepLinkUtil'
import { isLoggedIn } from '../../store/slices/authentication'
import { updateNavigation } from '../../store/slices/updatedNavigation'
import type { Thunk } from '../../store/types'
import { navigationReady } from './navigationReady'

/** Follows a link from outside the app. The home screen opens its route again after a sign-in. */
export const handleDeepLink =
  (link: string, isForSignedIn = false): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Which may take a moment when the link has started the app.
    await navigationReady
    const target = await DeepLinkUtil.convertLinkToRoute(link)
    if (!target) return

    const isSignedOut = !isLoggedIn(getState())
    if (isSignedOut) dispatch(updateNavigation(target))
    if (isSignedOut && (isForSignedIn || needsSignIn(target))) NavigationUtil.navigate('Login')
    else NavigationUtil.navigate(target.route, target.params)
  }

const needsSignIn = ({ params }: DeepLinkRoute) =>
  typeof params === 'object' && 'isLoggedInRequired' in params && params.isLoggedInRequired === true
