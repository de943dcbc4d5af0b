import { randomUUID } from 'node:crypto'
import type { Account, AccountState } from '../data/account.ts'
import { recordOf, Reply, type Handler, type Routes } from '../http.ts'
import { forPlayer, makeToken, playerOf } from '../tokens.ts'
import type { World } from '../world.ts'

// The page reads the cookies itself, as the app does on a phone.
const cookie = (name: string, value: string, maxAge: number) =>
  `${name}=${value}; Path=/; Max-Age=${maxAge}`

const status: Handler = ({ cookies }) =>
  cookies['XSRF-TOKEN']
    ? undefined
    : new Reply(200, undefined, { 'set-cookie': cookie('XSRF-TOKEN', randomUUID(), 86_400) })

const reasons: Record<Exclude<AccountState, 'active'>, string> = {
  new: 'error.uaaAuthentication.notActivated',
  locked: 'error.uaaAuthentication.lockout',
  closed: 'error.uaaAuthentication.deactivated',
  suspended: 'error.uaaAuthentication.suspended',
  legacy: 'error.password.legacy.reset',
}

const refuse = (message: string, errorKey: string, remainingAuthAttempts?: number) =>
  new Reply(401, {
    status: 401,
    message,
    additionalInformation: { errorKey, remainingAuthAttempts },
  })

const logIn: Handler = (request, world) => {
  const { username, password, sessionToken } = recordOf(request)
  const { accounts } = world.account

  // A session of the iLottery vendor stands for the player who opened it.
  if (sessionToken) return signedIn(accounts[0], world)

  const account = accounts.find(({ email }) => email === String(username).toLowerCase())
  if (!account) return refuse('Unknown player', 'error.uaaAuthentication.invalid')
  if (account.state !== 'active') {
    // The app takes the address from the second word.
    return refuse(`Account ${account.email}, is ${account.state}`, reasons[account.state])
  }
  return account.password === password ? signedIn(account, world) : wrongPassword(account, world)
}

function wrongPassword(account: Account, { session: { attempts } }: World) {
  const remaining = attempts.allowed - ++account.wrongPasswords
  if (remaining <= 0) {
    account.state = 'locked'
    return refuse('Account locked', reasons.locked)
  }
  const kind = remaining <= attempts.warnedAbout ? 'warning' : 'invalid'
  return refuse('Wrong password', `error.uaaAuthentication.${kind}`, remaining)
}

function signedIn(account: Account | undefined, { session: { lifetimes } }: World) {
  if (!account) return new Reply(401)
  account.wrongPasswords = 0

  const tokens = Object.entries(lifetimes).map(([name, seconds]) => ({
    name,
    seconds,
    value: makeToken({ login: account.login, jti: randomUUID() }, seconds),
  }))
  return new Reply(200, Object.fromEntries(tokens.map(({ name, value }) => [name, value])), {
    'set-cookie': tokens.map(({ name, value, seconds }) => cookie(name, value, seconds)),
  })
}

export const sessionRoutes: Routes = {
  'GET /api/gateway/status': status,
  'POST /api/gateway/status': status,
  'POST /relay/api/init': () => undefined,
  'POST /auth/login': logIn,
  'POST /auth/login/:provider': (_request, world) => signedIn(world.account.accounts[0], world),
  'POST /auth/logout': (_request, { session }) =>
    new Reply(200, undefined, {
      'set-cookie': Object.keys(session.lifetimes).map((name) => cookie(name, '', 0)),
    }),
  'GET /auth/check/session': forPlayer(() => undefined),
  'GET /auth/permissions': forPlayer(
    (request, { account }) =>
      account.accounts.find(({ login }) => login === playerOf(request))?.roles ?? [],
  ),
}
