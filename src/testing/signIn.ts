import { makeToken } from '../../sandbox/tokens.ts'

/** Signs in one of the sandbox's players by setting their cookie, without a request. */
export function signIn(name = 'player') {
  document.cookie = `access_token=${makeToken({ login: `${name}@orvale.test` }, 3600)}; path=/`
}
