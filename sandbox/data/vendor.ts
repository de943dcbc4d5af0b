import type { Clock } from '../clock.ts'
import { pictureOf } from '../pictureOf.ts'

type Plan = {
  /** The vendor's number of the game; five digits for instant-win games. */
  gameId: number
  name: string
  topPrize: number
  stakes: number[]
  style: string
  theme: string
  isNew?: boolean
  isHot?: boolean
  isPopular?: boolean
  isHidden?: boolean
  /** The series of jackpots that it feeds. */
  series?: number
  freeGames?: number
  hasDemo?: boolean
}

const plans: Plan[] = [
  {
    gameId: 5001,
    name: 'Comet Cash',
    topPrize: 100_000,
    stakes: [0.5, 1, 2, 5],
    style: 'Match 3',
    theme: 'Space',
    isHot: true,
    isPopular: true,
    freeGames: 3,
  },
  {
    gameId: 5002,
    name: 'Lantern Lane',
    topPrize: 50_000,
    stakes: [1, 2, 5, 10],
    style: 'Reveal',
    theme: 'Holidays',
    isPopular: true,
  },
  {
    gameId: 5003,
    name: 'Mountain Millions',
    topPrize: 0,
    stakes: [1, 5, 10, 20],
    style: 'Match 3',
    theme: 'Nature',
    isNew: true,
    series: 301,
  },
  {
    gameId: 50_041,
    name: 'Orchard Jackpot',
    topPrize: 25_000,
    stakes: [0.5, 1],
    style: 'Crossword',
    theme: 'Nature',
    series: 302,
  },
  {
    gameId: 5005,
    name: 'Otter Pond',
    topPrize: 20_000,
    stakes: [0.25, 0.5, 1],
    style: 'Reveal',
    theme: 'Nature',
    isNew: true,
    isHot: true,
  },
  {
    gameId: 5006,
    name: 'Crossword Coast',
    topPrize: 75_000,
    stakes: [3],
    style: 'Crossword',
    theme: 'Nature',
    hasDemo: false,
  },
  {
    gameId: 5007,
    name: 'Retired Riches',
    topPrize: 10_000,
    stakes: [1],
    style: 'Match 3',
    theme: 'Space',
    isHidden: true,
  },
]

/** The lottery lists it, but the vendor doesn't offer it yet. */
const announced: Plan = {
  gameId: 5099,
  name: 'Coming Attractions',
  topPrize: 5000,
  stakes: [1],
  style: 'Reveal',
  theme: 'Space',
}

export function createVendor(clock: Clock) {
  const catalogue = [...plans, announced].map((plan, index) => ({
    id: 601 + index,
    gameId: plan.gameId,
    gameName: plan.name,
    description: `<p><b>${plan.name}</b>: play online and win instantly.</p>`,
    topPrize: plan.topPrize,
    minPrice: plan.stakes[0],
    maxPrice: plan.stakes.at(-1),
    odds: 3.9,
    oddsTopPrize: 1_200_000,
    startDate: clock.iso(plan.isNew ? -7 : -200, -index),
    endDate: clock.iso(400),
    hideApp: plan.isHidden ?? false,
    featureApp: plan.isHot ?? false,
    newApp: plan.isNew ?? false,
    popular: plan.isPopular ?? false,
    hotApp: plan.isHot ?? false,
    gameMobileImage: pictureOf('einstant', plan.name),
    playStyle: plan.style,
    theme: plan.theme,
    gamePlayStyles: [{ playStyle: plan.style }],
    themes: [{ theme: plan.theme }],
    gameOrder: index + 1,
    pjpId: plan.series ?? 0,
    pjpAmount: 0,
  }))

  return {
    catalogue,

    games: plans.map((plan) => ({
      GameId: plan.gameId,
      GameName: plan.name,
      EnabledPlayModes: plan.hasDemo === false ? 'M' : 'MD',
      BetDenominations: plan.stakes,
      GameConfig: '',
      MaxPrize: plan.topPrize,
      ProgressiveJackpots: plan.series && plan.gameId < 10_000 ? [plan.series] : [],
    })),

    bonuses: plans
      .filter(({ freeGames }) => freeGames)
      .map(({ gameId, freeGames }) => ({
        PlayerId: 88_001,
        GameId: gameId,
        RemainingFreeGameCounter: freeGames,
        BonusType: 1,
        TotalFreeGamesGranted: 5,
      })),

    series: [
      { GlobalIdentifier: 301, SeriesName: 'Summit Jackpot' },
      { GlobalIdentifier: 302, SeriesName: 'Harvest Jackpot' },
    ],
    jackpots: [
      {
        GlobalIdentifier: 301,
        PJPID: '9301',
        PJPBalanceCurrent: '412875.50',
        LastWin: { WinAmount: 268_310 },
      },
    ],
    instantWinJackpots: [{ veskPjpId: 302, amount: 8450.25 }],

    notifications: [
      { AccountEntityTypeID: 1, EventsCount: 2, LastAccessDateTime: clock.iso(-1), Reasons: [] },
      { AccountEntityTypeID: 5, EventsCount: 1, LastAccessDateTime: clock.iso(-3), Reasons: [] },
    ],

    /** By their login at the lottery. Any other player has to register here first. */
    players: [
      { login: 'player@orvale.test', playerId: 88_001, hasMessage: false },
      { login: 'restricted@orvale.test', playerId: 88_002, hasMessage: true },
    ],
    sessionCount: 0,
    /** Tokens of sessions that are over; all others are alive. */
    endedSessions: new Set<string>(),
  }
}
