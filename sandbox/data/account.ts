/*
 * Who can sign in, with the password "Orvale#2026":
 * - player@orvale.test      may do everything
 * - restricted@orvale.test  may not enter tickets
 * - newcomer@orvale.test    is asked to register with the iLottery vendor
 *
 * Who is refused, each for a reason of its own:
 * - new@orvale.test         has not activated the account
 * - locked@orvale.test      typed too many wrong passwords
 * - closed@orvale.test      closed the account
 * - suspended@orvale.test   is suspended until a mail is answered
 * - legacy@orvale.test      comes from an earlier system and needs a new password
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

export function createAccount() {
  const account = (name: string, state: AccountState, more: Partial<Account> = {}): Account => ({
    login: `${name}@orvale.test`,
    email: `${name}@orvale.test`,
    password,
    state,
    roles: ['ROLE_PLAYER'],
    wrongPasswords: 0,
    ...more,
  })

  return {
    accounts: [
      account('player', 'active', { legacyUserId: '104711' }),
      account('restricted', 'active', { roles: ['ROLE_GUEST'] }),
      account('newcomer', 'active'),
      account('new', 'new'),
      account('locked', 'locked'),
      account('closed', 'closed'),
      account('suspended', 'suspended'),
      account('legacy', 'legacy'),
    ],
  }
}
