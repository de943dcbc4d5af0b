import { pageOf, recordOf, type Handler, type Routes } from '../http.ts'
import { selectRows } from '../selectRows.ts'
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

const logIn: Handler = (request, { vendor }) => {
  if (!recordOf(request).authorizationToken) {
    return { ...refuse(101, 'Sign-in failed'), PersonalDetails: null }
  }
  return {
    SessionToken: `vendor-session-${++vendor.sessionCount}`,
    PersonalDetails: { PlayerID: vendor.playerId },
    ErrorCode: 0,
    ErrorMessage: null,
    IsPostLoginPopupRequired: false,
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
    Bonuses: Number(recordOf(request).PlayerId) === vendor.playerId ? vendor.bonuses : [],
  }),

  // The lottery's own catalogue of the vendor's games
  'GET /einstant/api/games': listCatalogue,
  'GET /einstant/api/play-styles': (_, { vendor }) => valuesOf(vendor.catalogue, 'playStyle'),
  'GET /einstant/api/game-themes': (_, { vendor }) => valuesOf(vendor.catalogue, 'theme'),
  'GET /einstant/api/pjp/name': (_, { vendor }) => ({ pjps: vendor.series }),
}
