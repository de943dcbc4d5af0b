import { jwtDecode } from 'jwt-decode'

export type TokenClaims = {
  [claim: string]: unknown
  login?: string
  /** When the token was issued and when it ends, in seconds. */
  iat?: number
  exp?: number
}

/** What a JSON Web Token says; its signature is not checked. Throws when it can't be read. */
export const decodeJwt = (token: string) => jwtDecode<TokenClaims>(token)
