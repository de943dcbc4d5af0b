import { pushLinks } from '../../platform/device/pushProvider'
import type { Thunk } from '../../store/types'
import { handleDeepLink } from './handleDeepLink'

/** Follows the links of push messages. Returns a function that unsubscribes. */
export const setupDeepLinking = (): Thunk<() => void> => (dispatch) =>
  pushLinks.subscribe((link) => void dispatch(handleDeepLink(link)))
