import { makeToken } from '../../sandbox/tokens.ts'

/** Signs in a player of the sandbox for requests, by setting their cookie. Changes no store. */
export function signIn(name = 'player') {
  document.cookie = `access_token=${makeToken({ login: `${name}@orvale.test` }, 3600)}; path=/`
}
