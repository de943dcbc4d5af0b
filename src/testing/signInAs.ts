import { makeToken } from '../../sandbox/tokens.ts'
import { AuthenticationActionTypes } from '../core/auth/AuthenticationActionTypes'

/** Returns an action that signs a player of the sandbox in to the store, or renews their token. */
export const signInAs = (name: string, secondsLeft = 3600) => ({
  type: AuthenticationActionTypes.SET_TOKEN,
  payload: { accessToken: makeToken({ login: `${name}@orvale.test` }, secondsLeft) },
})
