import type { DrawResult } from '../../core/models/games/DrawResult'
import type { EInstantGame } from '../../core/models/games/EInstantGame'
import { GamesActionTypes } from '../../core/models/games/GamesActionTypes'
import { GamesList } from '../../core/models/games/GamesList'
import type {
  InstantWinJackpot,
  JackpotSeries,
  VendorBonus,
  VendorGame,
  VendorJackpot,
} from '../../core/models/games/VendorGame'
import type { Page } from '../../core/services/page'
import type { ApiRejection } from '../../foundation/http/BaseAPI'
import { FAILURE, REQUEST, SUCCESS } from '../actionTypes'
import { createReducer } from '../createReducer'
import { requestChanges } from '../requestChanges'

export const PUBLISHED_SCRATCH_OFF_GAMES = 'games/PUBLISHED_SCRATCH_OFF_GAMES' as const
export const PUBLISHED_EINSTANT_GAMES = 'games/PUBLISHED_EINSTANT_GAMES' as const
export const PUBLISHED_NEO_GAMES = 'games/PUBLISHED_NEO_GAMES' as const
export const PUBLISHED_NEO_GAMES_BONUSES = 'games/PUBLISHED_NEO_GAMES_BONUSES' as const
export const PUBLISHED_NEO_JACKPOT_GAMES = 'games/PUBLISHED_NEO_JACKPOT_GAMES' as const
export const PUBLISHED_IWG_JACKPOT_GAMES = 'games/PUBLISHED_IWG_JACKPOT_GAMES' as const
export const PUBLISHED_PJP_NAMES = 'games/PUBLISHED_PJP_NAMES' as const

const { PUBLISHED_DRAW_GAMES, FETCH_LATEST_JACKPOT_RESULTS, RESET_STATE } = GamesActionTypes

/** The games that the home screen offers. */
export type HomePageState = {
  loading: boolean
  loadingScratchOffs: boolean
  loadingEInstantGames: boolean
  loadingNeoGames: boolean
  loadingNeoGamesBonuses: boolean
  loadingNeoJackPotGames: boolean
  loadingIwgJackPotGames: boolean
  drawGames: GamesList
  scratchOffGames: GamesList
  eInstantGames: EInstantGame[]
  neoGames: VendorGame[]
  neoGamesBonuses: VendorBonus[]
  neoJackPotGames: VendorJackpot[]
  iwgJackpot: InstantWinJackpot[]
  pjps: JackpotSeries[]
  /** The coming drawings of games 1, 2 and 3. */
  latestJackpotResults: DrawResult[]
  /** Of the draw games or the scratch-offs, whichever came last. */
  page: Partial<Page>
  errorMessage?: ApiRejection
}

export const initialState = (): HomePageState => ({
  loading: false,
  loadingScratchOffs: false,
  loadingEInstantGames: false,
  loadingNeoGames: false,
  loadingNeoGamesBonuses: false,
  loadingNeoJackPotGames: false,
  loadingIwgJackPotGames: false,
  drawGames: new GamesList(),
  scratchOffGames: new GamesList(),
  eInstantGames: [],
  neoGames: [],
  neoGamesBonuses: [],
  neoJackPotGames: [],
  iwgJackpot: [],
  pjps: [],
  latestJackpotResults: [],
  page: {},
  errorMessage: undefined,
})

type Flag = Extract<keyof HomePageState, `loading${string}`>
type Fields = Partial<HomePageState>

type Phases<Type extends string, Rows> = Record<`${Type}_PENDING`, () => Fields> &
  Record<`${Type}_FULFILLED`, (_: HomePageState, rows: Rows) => Fields> &
  Record<`${Type}_REJECTED`, (_: HomePageState, errorMessage: ApiRejection) => Fields>

/** The three phases of a list with a flag of its own, or none: a failure empties it. */
function phasesOf<Type extends string, List extends keyof HomePageState>(
  type: Type,
  list: List,
  flag?: Flag,
) {
  const busy = (isBusy: boolean): Fields => (flag ? { [flag]: isBusy } : {})
  const phases = {
    [REQUEST(type)]: () => busy(true),
    [SUCCESS(type)]: (_: HomePageState, rows: HomePageState[List]): Fields => ({
      ...busy(false),
      [list]: rows,
      errorMessage: undefined,
    }),
    [FAILURE(type)]: (_: HomePageState, errorMessage: ApiRejection): Fields => ({
      ...busy(false),
      [list]: initialState()[list],
      errorMessage,
    }),
  }
  return phases as Phases<Type, HomePageState[List]>
}

const { failed, loaded, requestPhases, storeIn } = requestChanges(initialState)

type GamesPage = { parsedGames: GamesList; page: Page }

export const homePage = createReducer(initialState, {
  ...requestPhases([PUBLISHED_DRAW_GAMES, FETCH_LATEST_JACKPOT_RESULTS]),
  [SUCCESS(PUBLISHED_DRAW_GAMES)]: (_, { parsedGames, page }: GamesPage) => ({
    ...loaded(),
    drawGames: parsedGames,
    page,
  }),
  [FAILURE(PUBLISHED_DRAW_GAMES)]: failed('drawGames'),
  // After a failure the last known jackpots are better than none.
  [SUCCESS(FETCH_LATEST_JACKPOT_RESULTS)]: storeIn('latestJackpotResults'),

  ...phasesOf(PUBLISHED_SCRATCH_OFF_GAMES, 'scratchOffGames', 'loadingScratchOffs'),
  [SUCCESS(PUBLISHED_SCRATCH_OFF_GAMES)]: (_, { parsedGames, page }: GamesPage) => ({
    loadingScratchOffs: false,
    scratchOffGames: parsedGames,
    page,
    errorMessage: undefined,
  }),
  ...phasesOf(PUBLISHED_EINSTANT_GAMES, 'eInstantGames', 'loadingEInstantGames'),
  ...phasesOf(PUBLISHED_NEO_GAMES, 'neoGames', 'loadingNeoGames'),
  ...phasesOf(PUBLISHED_NEO_GAMES_BONUSES, 'neoGamesBonuses', 'loadingNeoGamesBonuses'),
  ...phasesOf(PUBLISHED_NEO_JACKPOT_GAMES, 'neoJackPotGames', 'loadingNeoJackPotGames'),
  ...phasesOf(PUBLISHED_IWG_JACKPOT_GAMES, 'iwgJackpot', 'loadingIwgJackPotGames'),
  ...phasesOf(PUBLISHED_PJP_NAMES, 'pjps'),
  [RESET_STATE]: () => ({
    loading: false,
    loadingScratchOffs: false,
    drawGames: new GamesList(),
    scratchOffGames: new GamesList(),
    eInstantGames: [],
  }),
})
