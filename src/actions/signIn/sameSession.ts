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

/** The answer, which stays out when it comes too late: it must not pass for the next player's. */
export function inSession<Answer>(getState: GetState, answer: Promise<Answer>): Promise<Answer> {
  const isSame = sameSession(getState)
  return new Promise((resolve, reject) => {
    answer.then(
      (value) => isSame() && resolve(value),
      (error) => isSame() && reject(error as Error),
    )
  })
}
