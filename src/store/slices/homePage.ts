import type { DrawResult } from '../../core/models/games/DrawResult'
import type { EInstantGame } from '../../core/models/games/EInstantGame'
import { gamesDefaultSorting, gamesHomePageSorting } from '../../core/models/games/eInstantSorting'
import { GamesActionTypes } from '../../core/models/games/GamesActionTypes'
import { GamesList } from '../../core/models/games/GamesList'
import { IJackpotStatus } from '../../core/models/games/IJackpotStatus'
import type {
  InstantWinJackpot,
  JackpotSeries,
  VendorBonus,
  VendorGame,
  VendorJackpot,
} from '../../core/models/games/VendorGame'
import { EInstantInternalService } from '../../core/services/EInstantInternalService'
import { GamesService } from '../../core/services/GamesService'
import { NeoService } from '../../core/services/NeoService'
import type { Page } from '../../core/services/page'
import { FAILURE, REQUEST, SUCCESS } from '../actionTypes'
import { createReducer } from '../createReducer'
import { load } from '../load'

export const PUBLISHED_SCRATCH_OFF_GAMES = 'games/PUBLISHED_SCRATCH_OFF_GAMES'
export const PUBLISHED_EINSTANT_GAMES = 'games/PUBLISHED_EINSTANT_GAMES'
export const PUBLISHED_NEO_GAMES = 'games/PUBLISHED_NEO_GAMES'
export const PUBLISHED_NEO_GAMES_BONUSES = 'games/PUBLISHED_NEO_GAMES_BONUSES'
export const PUBLISHED_NEO_JACKPOT_GAMES = 'games/PUBLISHED_NEO_JACKPOT_GAMES'
export const PUBLISHED_IWG_JACKPOT_GAMES = 'games/PUBLISHED_IWG_JACKPOT_GAMES'
export const PUBLISHED_PJP_NAMES = 'games/PUBLISHED_PJP_NAMES'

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
  errorMessage?: unknown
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

/** The three phases of a list: a failure empties it. */
const phasesOf = <List extends keyof HomePageState>(type: string, list: List, flag?: Flag) => {
  const busy = (isBusy: boolean): Fields => (flag ? { [flag]: isBusy } : {})
  return {
    [REQUEST(type)]: () => busy(true),
    [SUCCESS(type)]: (_: HomePageState, rows: HomePageState[List]): Fields => ({
      ...busy(false),
      [list]: rows,
      errorMessage: undefined,
    }),
    [FAILURE(type)]: (_: HomePageState, errorMessage: unknown): Fields => ({
      ...busy(false),
      [list]: initialState()[list],
      errorMessage,
    }),
  }
}

type GamesPage = { parsedGames: GamesList; page: Page }

export const homePage = createReducer(initialState, {
  ...phasesOf(PUBLISHED_DRAW_GAMES, 'drawGames', 'loading'),
  [SUCCESS(PUBLISHED_DRAW_GAMES)]: (_, { parsedGames, page }: GamesPage) => ({
    loading: false,
    drawGames: parsedGames,
    page,
    errorMessage: undefined,
  }),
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
  ...phasesOf(FETCH_LATEST_JACKPOT_RESULTS, 'latestJackpotResults', 'loading'),
  // The last known jackpots are better than none.
  [FAILURE(FETCH_LATEST_JACKPOT_RESULTS)]: (_, errorMessage: unknown) => ({
    loading: false,
    errorMessage,
  }),
  [RESET_STATE]: () => ({
    loading: false,
    loadingScratchOffs: false,
    drawGames: new GamesList(),
    scratchOffGames: new GamesList(),
    eInstantGames: [],
  }),
})

/** Several game types are written as one text: "2,5". */
export const fetchPublishedDrawGames = (
  page?: number,
  size?: number,
  sort?: string,
  gameTypes?: string,
) =>
  load(PUBLISHED_DRAW_GAMES, () =>
    GamesService.getPublishedGames(page, size, sort, '', gameTypes, false),
  )

export const fetchPublishedScratchOffGames = (
  page?: number,
  size?: number,
  sort?: string,
  excludeFeatured = false,
) =>
  load(PUBLISHED_SCRATCH_OFF_GAMES, () =>
    GamesService.getPublishedGames(page, size, sort, '', '1', excludeFeatured),
  )

export const fetchPublishedEInstantGames = (freePlayFirst = false, page?: number, size?: number) =>
  load(PUBLISHED_EINSTANT_GAMES, async () => {
    const filters = 'hideApp.equals=false&sort=featureApp,desc&sort=gameOrder,asc'
    const games = await EInstantInternalService.getGames({ page, size, filters })
    return freePlayFirst ? gamesDefaultSorting(games) : gamesHomePageSorting(games)
  })

export const fetchLatestJackpotResultsForGames = () =>
  load(FETCH_LATEST_JACKPOT_RESULTS, async () => {
    const results: DrawResult[] = []
    for (const game of [1, 2, 3]) {
      results.push(await GamesService.getLatestJackpotResultByStatus(game, IJackpotStatus.OPEN))
    }
    return results
  })

// Copying fails for an answer without its list, as the vendor sends it with an error code.

export const fetchNeoGames = () =>
  load(PUBLISHED_NEO_GAMES, async () => [
    ...(await NeoService.neoWebGameList({ PlatformType: 'A' })).Games,
  ])

export const fetchNeoJackPotGames = () =>
  load(PUBLISHED_NEO_JACKPOT_GAMES, async () => [
    ...(await NeoService.neoWebJackPotGameList()).ProgressiveJackpots,
  ])

export const fetchIwgJackPotGames = () =>
  load(PUBLISHED_IWG_JACKPOT_GAMES, async () => [
    ...(await NeoService.iwgWebJackPotGameList()).jackpots,
  ])

export const fetchPjpNames = () =>
  load(PUBLISHED_PJP_NAMES, async () => [...(await NeoService.getPjpNames()).pjps])

/** Free games of the player; nobody else has any. */
export const fetchNeoGamesBonuses = () =>
  load(PUBLISHED_NEO_GAMES_BONUSES, async (_, getState) => {
    const PlayerId = getState().authentication.authTokens?.neo?.userKey
    return PlayerId ? [...(await NeoService.neoPlayerBonusesAPI({ PlayerId })).Bonuses] : []
  })
