import type { DrawResult } from '../../core/models/games/DrawResult'
import type { Game } from '../../core/models/games/Game'
import { GamesActionTypes as types } from '../../core/models/games/GamesActionTypes'
import { IJackpotStatus } from '../../core/models/games/IJackpotStatus'
import type { KenoResult } from '../../core/models/games/KenoResult'
import { GamesService } from '../../core/services/GamesService'
import { JackpotService } from '../../core/services/JackpotService'
import { constants } from '../../foundation/config/constants'
import type { ApiRejection } from '../../foundation/http/BaseAPI'
import { FAILURE, REQUEST, SUCCESS } from '../../store/actionTypes'
import { load } from '../../store/load'
import { GET_JACKPOT_RESULTS_DBG, GET_NEXT_JACKPOT_RESULT_DBG } from '../../store/slices/games'
import type { Thunk } from '../../store/types'

const { OPEN, PAYABLE } = IJackpotStatus

export const DRAW_GAME_TYPE = '2'

/** What a game's cards show: the held drawings and the coming one. */
export const fetchDrawings =
  ({ gameId }: Game, useJackpotService: boolean): Thunk<Promise<unknown>> =>
  (dispatch) =>
    Promise.all([
      dispatch(getJackpotResultsForTheGame(Number(gameId), 0, useJackpotService)),
      dispatch(getLatestJackpotResultForTheGame(Number(gameId), useJackpotService)),
    ])

export const getJackpotResultsForTheGame = (
  gameId: number,
  page: number,
  useJackpotService: boolean,
) =>
  load(types.GET_JACKPOT_RESULTS_FOR_GAME, () =>
    (useJackpotService ? JackpotService : GamesService).getJackpotResultsForTheGame(
      gameId,
      PAYABLE,
      page,
      constants.JACKPOT_RESULTS_PER_PAGE,
    ),
  )

export const getJackpotResultsForDBG = (gameId: number, page: number) =>
  load(GET_JACKPOT_RESULTS_DBG, () =>
    JackpotService.getJackpotResultsForTheGame(
      gameId,
      PAYABLE,
      page,
      constants.JACKPOT_RESULTS_PER_PAGE,
    ),
  )

export const getLatestJackpotResultForTheGame = (gameId: number, useJackpotService: boolean) =>
  loadComingDrawing(types.GET_NEXT_JACKPOT_RESULT, () =>
    useJackpotService
      ? fetchOpenResult(gameId)
      : GamesService.getLatestJackpotResultByStatus(gameId, OPEN),
  )

export const getLatestJackpotResultForDBG = (gameId: number) =>
  loadComingDrawing(GET_NEXT_JACKPOT_RESULT_DBG, () => fetchOpenResult(gameId))

const fetchOpenResult = async (gameId: number) =>
  (await JackpotService.getLatestJackpotResultByStatus(gameId, OPEN)).content[0]

/** Between two drawings a game has none, and the result is empty. */
const loadComingDrawing =
  (
    type: typeof types.GET_NEXT_JACKPOT_RESULT | typeof GET_NEXT_JACKPOT_RESULT_DBG,
    fetch: () => Promise<DrawResult | undefined>,
  ): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: REQUEST(type) })
    try {
      const payload = (await fetch()) || {}
      dispatch({ type: SUCCESS(type), payload })
    } catch (error) {
      dispatch({ type: FAILURE(type), payload: (error as ApiRejection).message })
    }
  }

/** The last keno drawing, for the callback or else for the slices. */
export const getLatestJackpotResult =
  (gameId: number, callback?: (result: KenoResult) => void): Thunk<Promise<void>> =>
  async (dispatch) => {
    const type = types.GET_LATEST_JACKPOT_RESULTS
    try {
      const result = await GamesService.getLatestJackpotResultByGame(gameId)
      if (callback) callback(result)
      else await dispatch({ type, payload: Promise.resolve(result) })
    } catch {
      // The drawing that was known before goes on being shown.
    }
  }

export const getJackpotResultByDraw =
  (gameId: number, draw: number): Thunk =>
  (dispatch) => {
    const payload = GamesService.getJackpotResultByGameAndDraw(gameId, draw)
    // The slices hold the failure.
    dispatch({ type: types.GET_JACKPOT_RESULTS_FOR_DRAW, payload }).catch(() => {})
  }

/** Asks what a keno ticket wins. The callback gets the answer or the failure. */
export const sendPlayerTicketDataForJackpot =
  (
    gameId: number,
    draw: number,
    playerSpots: readonly number[],
    ticketCost: number,
    callback?: (answer: KenoResult | ApiRejection) => void,
  ): Thunk<Promise<void>> =>
  async (dispatch) => {
    const type = types.SEND_PLAYERS_DATA_FOR_JACKPOT
    try {
      const answer = await GamesService.sendPlayerTicketDataForJackpotGame(
        gameId,
        draw,
        playerSpots,
        ticketCost,
      )
      callback?.(answer)
      await dispatch({ type, payload: Promise.resolve(answer) })
    } catch (error) {
      callback?.(error as ApiRejection)
    }
  }

export const resetJackpotDetails = () => ({ type: types.RESET_JACKPOT })
