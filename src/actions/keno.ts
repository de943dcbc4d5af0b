import { GamesActionTypes as types } from '../core/models/games/GamesActionTypes'
import type { KenoResult } from '../core/models/games/KenoResult'
import { GamesService } from '../core/services/GamesService'
import type { ApiRejection } from '../foundation/http/BaseAPI'
import { SUCCESS } from '../store/actionTypes'
import { load, loadAnswer, loadQuietly } from '../store/load'
import { RESET_JACKPOT, RESET_JACKPOT_ERROR } from '../store/slices/keno'
import type { Thunk } from '../store/types'

/** What a ticket wins in one drawing, for the game page. */
export type TicketPayout = {
  payout: number | null
  ticketEntryNumbers: number[]
  multiplier: number | null
}

export type DrawPayout = TicketPayout & {
  drawId?: number
  /** How many of the player's numbers were drawn. */
  matches: number
  jackpotStatus?: string
}

type DrawFetch =
  | typeof types.GET_LATEST_JACKPOT_RESULTS
  | typeof types.GET_JACKPOT_RESULTS_FOR_DRAW
  | typeof types.GET_NEXT_JACKPOT_RESULTS_FOR_DRAW
  | typeof types.GET_LATEST_RESULTS_FOR_DRAW

/** The game page hears of a failure, and the slice reads the back end's own words where there are any. */
const told = (callback?: (error: ApiRejection) => void) => ({
  toFailure: (error: ApiRejection) => error.payload ?? error,
  onFailure: callback,
  isUnreported: true,
})

const fetchDraw = (
  type: DrawFetch,
  fetch: () => Promise<KenoResult>,
  callback?: (answer: KenoResult | ApiRejection) => void,
) => load(type, fetch, { ...told(callback), onSuccess: callback })

/** The last drawing. The callback gets it, or the failure. */
export const getLatestJackpotResult = (
  gameId: number,
  callback?: (answer: KenoResult | ApiRejection) => void,
) =>
  fetchDraw(
    types.GET_LATEST_JACKPOT_RESULTS,
    () => GamesService.getLatestJackpotResultByGame(gameId),
    callback,
  )

export const getJackpotResultByDraw = (gameId: number, draw: number) =>
  fetchDraw(types.GET_JACKPOT_RESULTS_FOR_DRAW, () =>
    GamesService.getJackpotResultByGameAndDraw(gameId, draw),
  )

/** The drawing that the game waits for. */
export const getNextJackpotResultByDraw = (gameId: number, draw: number) =>
  fetchDraw(types.GET_NEXT_JACKPOT_RESULTS_FOR_DRAW, () =>
    GamesService.getJackpotResultByGameAndDraw(gameId, draw),
  )

export const getLatestJackpotResultByDraw = (gameId: number) =>
  fetchDraw(types.GET_LATEST_RESULTS_FOR_DRAW, () =>
    GamesService.getLatestJackpotResultByGame(gameId),
  )

const payoutOf = ({ payout, gameNumbers, jackpotResult }: KenoResult): TicketPayout => ({
  payout: payout?.value ?? null,
  ticketEntryNumbers: gameNumbers,
  multiplier: jackpotResult?.multiplier ?? null,
})

/** Asks what a ticket wins in one drawing. The callback gets that, or the failure. */
export const sendPlayerTicketDataForJackpot = (
  gameId: number,
  draw: number,
  playerSpots: readonly number[],
  ticketCost: number,
  callback?: (answer: TicketPayout | ApiRejection) => void,
) =>
  loadQuietly(
    types.SEND_PLAYERS_DATA_FOR_JACKPOT,
    () => GamesService.sendPlayerTicketDataForJackpotGame(gameId, draw, playerSpots, ticketCost),
    { ...told(callback), onSuccess: (result) => callback?.(payoutOf(result)) },
  )

/** Asks what a ticket wins in each of several drawings. */
export const getMultipleDrawsPayout = (
  gameId: number,
  draws: readonly number[],
  playerSpots: readonly number[],
  ticketCost: number,
  callback?: (answer: DrawPayout[] | ApiRejection) => void,
) =>
  loadAnswer(
    SUCCESS(types.GET_JACKPOT_PAYOUT_FOR_DRAWS),
    () => GamesService.getMultipleDrawsPayout(gameId, draws, playerSpots, ticketCost),
    {
      ...told(callback),
      onSuccess: (results) =>
        callback?.(
          results.map((result) => ({
            ...payoutOf(result),
            drawId: result.jackpotResult?.externalId,
            matches: playerSpots.filter((spot) => result.gameNumbers.includes(Number(spot))).length,
            jackpotStatus: result.jackpotResult?.jackpotStatus,
          })),
        ),
    },
  )

export const resetJackpot = (): Thunk => (dispatch) => {
  dispatch({ type: RESET_JACKPOT })
}

export const resetJackpotError = (): Thunk => (dispatch) => {
  dispatch({ type: RESET_JACKPOT_ERROR })
}
