import { NavigationUtil } from '../foundation/navigation/NavigationUtil'
import { removePostLoginEvent } from '../store/slices/appEvent'
import { isLoggedInToNeo } from '../store/slices/authentication'
import type { Thunk } from '../store/types'

const popupEvent = 'NeoIsPostLoginPopupRequired'

/** Opens the iLottery vendor's popup after a sign-in, once, if the player is still signed in. */
export const openPostLoginPopup = (): Thunk => (dispatch, getState) => {
  const isWaiting = getState().appEvent.postLoginEvents.includes(popupEvent)
  if (!isWaiting || !isLoggedInToNeo(getState())) return
  NavigationUtil.navigate('NeoPopupMessage')
  dispatch(removePostLoginEvent(popupEvent))
}
