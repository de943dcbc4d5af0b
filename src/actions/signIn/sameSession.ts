import { isLoggedIn } from '../../store/slices/authentication'
import type { RootState } from '../../store/types'

type GetState = () => Pick<RootState, 'authentication'>

/** Tells later whether the player has neither signed out nor signed in anew. */
export function sameSession(getState: GetState): () => boolean {
  // The loyalty platform renews its token during a session, the iLottery vendor doesn't.
  const tokenOf = () => getState().authentication.authTokens?.neo?.userToken
  const token = tokenOf()
  const wasSignedIn = isLoggedIn(getState())
  return () => tokenOf() === token && (!wasSignedIn || isLoggedIn(getState()))
}
