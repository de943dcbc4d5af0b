import { getMissingPermissions } from '../../actions/signIn/account'
import { navigateWhenAuthenticated, type Navigator } from '../../actions/signIn/destination'
import { isLoggedIn } from '../../store/slices/authentication'
import type { Thunk } from '../../store/types'
import { fetchFastPlayGames } from './fastPlayGames'

/** Loads what the codes of some tickets depend on, and sends signed-out players to sign in. */
export const prepareEntry =
  (navigation: Navigator & { isFocused: () => boolean }): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // A player whose roles never arrived may not enter tickets.
    dispatch(getMissingPermissions())

    void dispatch(fetchFastPlayGames())
    if (isLoggedIn(getState()) || !navigation.isFocused()) return
    await dispatch(navigateWhenAuthenticated(navigation, 'TicketEntry'))
  }
