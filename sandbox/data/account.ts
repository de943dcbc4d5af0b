/*
 * Who can sign in, with the password "Orvale#2026". The user name is the e-mail address up to "@".
 * - player       may do everything
 * - restricted   may not enter tickets
 * - newcomer     is asked to register with the iLottery vendor
 *
 * Who is refused, each for a reason of its own:
 * - unconfirmed  has not activated the account
 * - locked       typed too many wrong passwords
 * - closed       closed the account
 * - suspended    is suspended until a mail is answered; the lottery's site doesn't mind
 * - legacy       comes from an earlier system and needs a new password
 *
 * A second wrong password warns, the fifth locks the account. Refusals that no account brings are
 * faults: status 401 and the body `{"status": "error", "errorCode": "TOO_MANY_REQUESTS"}` for the
 * path "/api/v1/login", or `{"ErrorCode": 100007, "ErrorMessage": "..."}` for "/Login".
 */
export const password = 'Orvale#2026'

export type AccountState = 'active' | 'new' | 'locked' | 'closed' | 'suspended' | 'legacy'

export type Account = {
  /** The name in the tokens; it stays when the e-mail address changes. */
  login: string
  email: string
  password: string
  state: AccountState
  roles: string[]
  /** The id in the earlier system of a player who moved from there. */
  legacyUserId?: string
  wrongPasswords: number
}

const newAccount = (
  name: string,
  state: AccountState = 'active',
  more: Partial<Account> = {},
): Account => ({
  login: `${name}@orvale.test`,
  email: `${name}@orvale.test`,
  password,
  state,
  roles: ['ROLE_PLAYER'],
  wrongPasswords: 0,
  ...more,
})

export const createAccount = () => ({
  accounts: [
    newAccount('player', 'active', { legacyUserId: '104711' }),
    newAccount('restricted', 'active', { roles: ['ROLE_GUEST'] }),
    newAccount('newcomer'),
    newAccount('unconfirmed', 'new'),
    newAccount('locked', 'locked'),
    newAccount('closed', 'closed'),
    newAccount('suspended', 'suspended'),
    newAccount('legacy', 'legacy'),
  ],
})
