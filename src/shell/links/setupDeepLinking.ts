import { pushLinks } from '../../platform/device/pushProvider'
import type { Thunk } from '../../store/types'
import { handleDeepLink } from './handleDeepLink'

/** Follows the links of push messages. Answers how to stop. */
export const setupDeepLinking = (): Thunk<() => void> => (dispatch) =>
  pushLinks.subscribe((link) => void dispatch(handleDeepLink(link)))
