import { getMissingPermissions } from '../../actions/signIn/account'
import { navigateWhenAuthenticated, type Navigator } from '../../actions/signIn/destination'
import { isLoggedIn } from '../../store/slices/authentication'
import type { Thunk } from '../../store/types'
import { fetchFastPlayGames } from './fastPlayGames'

/**
 * Loads whether the player may enter tickets, and what the codes of some depend on. Whoever is signed
 * out goes to sign in.
 */
export const prepareEntry =
  (navigation: Navigator & { isFocused: () => boolean }): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(getMissingPermissions())
    void dispatch(fetchFastPlayGames())
    if (isLoggedIn(getState()) || !navigation.isFocused()) return
    await dispatch(navigateWhenAuthenticated(navigation, 'TicketEntry'))
  }
