import { makeToken } from '../../sandbox/tokens.ts'

/** Signs a player in at the sandbox, without a request. */
export function signIn() {
  document.cookie = `access_token=${makeToken({ login: 'ann' }, 3600)}; path=/`
}
