import type { Vendors } from './Vendors'

/** For the loyalty platform only the user token is set. */
export type AuthTokens = { userToken?: string; userKey?: string }

/** Hears whether the player is signed in, just before the pending result settles. */
export type AuthCallback = (isAuthenticated: boolean) => void

/** Tells whether the player is signed in with one vendor, and by which tokens. */
export type AuthProvider = {
  getName: () => Vendors
  isAuthenticated: (callback?: AuthCallback) => Promise<boolean>
  getAuthToken: () => AuthTokens
}
