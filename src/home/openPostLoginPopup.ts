import { NavigationUtil } from '../foundation/navigation/NavigationUtil'
import { removePostLoginEvent } from '../store/slices/appEvent'
import { isLoggedInToNeo } from '../store/slices/authentication'
import type { Thunk } from '../store/types'

const popup = 'NeoIsPostLoginPopupRequired'

/** Opens what the iLottery vendor has to tell after a sign-in, once, if the player is still there. */
export const openPostLoginPopup = (): Thunk => (dispatch, getState) => {
  const isWaiting = getState().appEvent.postLoginEvents.includes(popup)
  if (!isWaiting || !isLoggedInToNeo(getState())) return
  NavigationUtil.navigate('NeoPopupMessage')
  dispatch(removePostLoginEvent(popup))
}
