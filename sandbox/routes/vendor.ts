import { pageOf, recordOf, type Handler, type Routes } from '../http.ts'
import { selectRows } from '../selectRows.ts'
import { loginOf } from '../tokens.ts'
import { isInBand } from './games.ts'

const refuse = (ErrorCode: number, ErrorMessage: string) => ({ ErrorCode, ErrorMessage })
const sessionEnded = refuse(103, 'Session expired')

const keepAlive: Handler = ({ query }, { vendor }) => {
  const token = query.get('SessionToken')
  return !token || vendor.endedSessions.has(token) ? sessionEnded : { ErrorCode: 0 }
}

const logOut: Handler = (request, world) => {
  const answer = keepAlive(request, world)
  world.vendor.endedSessions.add(request.query.get('SessionToken') ?? '')
  return answer
}

/** Takes the token that the lottery's site gave out. */
const logIn: Handler = (request, { account, vendor }) => {
  const refuseLogin = (code: number, message: string) => ({
    ...refuse(code, message),
    PersonalDetails: null,
  })
  const login = loginOf(String(recordOf(request).authorizationToken))
  const own = account.accounts.find((one) => one.login === login)
  if (!own) return refuseLogin(100_000, 'Sign-in failed.')
  if (own.state === 'suspended') return refuseLogin(151_000, 'Your account is suspended.')

  const player = vendor.players.find((one) => one.login === login)
  if (!player) return refuseLogin(150_116, 'Please register.')
  return {
    SessionToken: `vendor-session-${++vendor.sessionCount}`,
    PersonalDetails: { PlayerID: player.playerId },
    ErrorCode: 0,
    ErrorMessage: null,
    IsPostLoginPopupRequired: player.hasMessage,
  }
}

const listNotifications: Handler = (request, { vendor }) => {
  const { SessionToken, AccountEntityTypeIDs } = recordOf(request)
  if (!SessionToken || vendor.endedSessions.has(SessionToken as string)) return sessionEnded
  const types = (AccountEntityTypeIDs ?? []) as string[]
  return {
    PlayerEntitiesNotifications: vendor.notifications.filter(({ AccountEntityTypeID }) =>
      types.includes(String(AccountEntityTypeID)),
    ),
    ErrorCode: 0,
    ErrorMessage: null,
  }
}

const listCatalogue: Handler = ({ query }, { vendor }) => {
  const bands = query.get('queryTopPrize')?.split(',')
  const games = selectRows(vendor.catalogue, query).filter(
    ({ topPrize }) => !bands || bands.some((band) => isInBand(topPrize, band)),
  )
  return pageOf(games, query, 1000).content
}

const valuesOf = <Row, Name extends keyof Row>(rows: Row[], name: Name) =>
  [...new Set(rows.map((row) => row[name]))].map((value) => ({ [name]: value }))

export const vendorRoutes: Routes = {
  // The vendor's web API
  'POST /KeepAlive': keepAlive,
  'POST /Logout': logOut,
  'POST /Login': logIn,
  'POST /PlayerEntitiesNotifications': listNotifications,
  'POST /Games': (_, { vendor }) => ({ Games: vendor.games }),
  'GET /ProgressiveJackpots': (_, { vendor }) => ({ ProgressiveJackpots: vendor.jackpots }),
  'GET /InstantWinJackpots': (_, { vendor }) => ({ jackpots: vendor.instantWinJackpots }),
  'POST /PlayerBonuses': (request, { vendor }) => ({
    Bonuses: vendor.bonuses.filter(
      ({ PlayerId }) => PlayerId === Number(recordOf(request).PlayerId),
    ),
  }),

  // The lottery's own catalogue of the vendor's games
  'GET /einstant/api/games': listCatalogue,
  'GET /einstant/api/play-styles': (_, { vendor }) => valuesOf(vendor.catalogue, 'playStyle'),
  'GET /einstant/api/game-themes': (_, { vendor }) => valuesOf(vendor.catalogue, 'theme'),
  'GET /einstant/api/pjp/name': (_, { vendor }) => ({ pjps: vendor.series }),
}
