import { GamesActionTypes as types } from '../core/models/games/GamesActionTypes'
import type { KenoResult } from '../core/models/games/KenoResult'
import { GamesService } from '../core/services/GamesService'
import type { ApiRejection } from '../foundation/http/BaseAPI'
import { REQUEST, SUCCESS } from '../store/actionTypes'
import { failure } from '../store/load'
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

/** The keno screen reads the back end's own words, where there are any. */
const refusalOf = (error: unknown) => (error as ApiRejection).payload ?? error

const fetchDraw =
  (
    type: DrawFetch,
    fetch: () => Promise<KenoResult>,
    callback?: (answer: KenoResult | ApiRejection) => void,
  ): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: REQUEST(type) })
    try {
      const result = await fetch()
      dispatch({ type: SUCCESS(type), payload: result })
      callback?.(result)
    } catch (error) {
      dispatch(failure(type, refusalOf(error)))
      callback?.(error as ApiRejection)
    }
  }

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
export const sendPlayerTicketDataForJackpot =
  (
    gameId: number,
    draw: number,
    playerSpots: readonly number[],
    ticketCost: number,
    callback?: (answer: TicketPayout | ApiRejection) => void,
  ): Thunk<Promise<void>> =>
  async (dispatch) => {
    const type = types.SEND_PLAYERS_DATA_FOR_JACKPOT
    try {
      const result = await GamesService.sendPlayerTicketDataForJackpotGame(
        gameId,
        draw,
        playerSpots,
        ticketCost,
      )
      void dispatch({ type, payload: Promise.resolve(result) })
      callback?.(payoutOf(result))
    } catch (error) {
      dispatch(failure(type, refusalOf(error)))
      callback?.(error as ApiRejection)
    }
  }

/** Asks what a ticket wins in each of several drawings. */
export const getMultipleDrawsPayout =
  (
    gameId: number,
    draws: readonly number[],
    playerSpots: readonly number[],
    ticketCost: number,
    callback?: (answer: DrawPayout[] | ApiRejection) => void,
  ): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const results = await GamesService.getMultipleDrawsPayout(
        gameId,
        draws,
        playerSpots,
        ticketCost,
      )
      const payouts = results.map((result) => ({
        ...payoutOf(result),
        drawId: result.jackpotResult?.externalId,
        matches: playerSpots.filter((spot) => result.gameNumbers.includes(Number(spot))).length,
        jackpotStatus: result.jackpotResult?.jackpotStatus,
      }))
      void dispatch({ type: types.GET_JACKPOT_PAYOUT_FOR_DRAWS, payload: Promise.resolve(results) })
      callback?.(payouts)
    } catch (error) {
      callback?.(error as ApiRejection)
    }
  }

export const resetJackpot = (): Thunk => (dispatch) => {
  dispatch({ type: RESET_JACKPOT })
}

export const resetJackpotError = (): Thunk => (dispatch) => {
  dispatch({ type: RESET_JACKPOT_ERROR })
}
