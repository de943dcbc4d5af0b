import { makeToken } from '../../sandbox/tokens.ts'
import { AuthenticationActionTypes } from '../core/auth/AuthenticationActionTypes'

/** Lets a store know one of the sandbox's players, or him with a new token. */
export const signInAs = (name: string, secondsLeft = 3600) => ({
  type: AuthenticationActionTypes.SET_TOKEN,
  payload: { accessToken: makeToken({ login: `${name}@orvale.test` }, secondsLeft) },
})
