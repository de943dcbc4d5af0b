import { AuthenticationActionTypes as types } from '../core/auth/AuthenticationActionTypes'
import { otherTabs } from '../platform/otherTabs'
import type { AppStore } from './createAppStore'
import { forgetPlayer } from './forgetPlayer'

const signedOut = 'signed out'

/**
 * Signs out together with the other tabs: they share the stored records, and one that kept its tokens
 * would write them back. Answers how to stop.
 */
export function signOutWithOtherTabs(store: AppStore): () => void {
  const hasTokens = () => !!store.getState().authentication.authTokens
  let hadTokens = hasTokens()

  const unsubscribe = store.subscribe(() => {
    const hasSignedOut = hadTokens && !hasTokens()
    hadTokens = hasTokens()
    if (hasSignedOut) otherTabs.tell(signedOut)
  })
  const stopListening = otherTabs.listen((news) => {
    if (news !== signedOut || !hasTokens()) return
    hadTokens = false // No echo: it could end a sign-in that came after.
    store.dispatch({ type: types.RESET_AUTHENTICATION })
    store.dispatch(forgetPlayer())
  })
  return () => {
    unsubscribe()
    stopListening()
  }
}
