import { DrawsActionTypes } from '../../core/models/promotions/DrawsActionTypes'
import { GamesActionTypes as types } from '../../core/models/games/GamesActionTypes'
import { Promotion } from '../../core/models/promotions/Promotion'
import { DownloadService } from '../../core/services/DownloadService'
import { GamesService } from '../../core/services/GamesService'
import { PromotionsService } from '../../core/services/PromotionsService'
import { constants } from '../../foundation/config/constants'
import { load } from '../../store/load'
import type { Thunk } from '../../store/types'
import {
  DRAW_GAME_TYPE,
  fetchDrawings,
  getJackpotResultsForDBG,
  getLatestJackpotResultForDBG,
} from './jackpots'

type Id = number | string

export const fetchGame = (id: Id, useJackpotService = false) =>
  load(types.GAME_BY_ID, async (dispatch) => {
    const game = await GamesService.getPublishedGame(id)
    if (String(game.gameTypeId) === DRAW_GAME_TYPE) {
      await dispatch(fetchDrawings(game, useJackpotService))
    }
    return game
  })

export const fetchDBG = (id: Id) =>
  load(types.GAME_BY_ID, async (dispatch) => {
    const game = await GamesService.getPublishedGame(id)
    const gameId = Number(game.gameId)
    await Promise.all([
      dispatch(getJackpotResultsForDBG(gameId, 0)),
      dispatch(getLatestJackpotResultForDBG(gameId)),
    ])
    return game
  })

export const fetchPrizes = (id: Id) =>
  load(types.GAME_PRIZES, () => GamesService.getPrizesForGame(id))

export const fetchUnclaimedPrizesByGameId = (id: Id, page: number) =>
  load(types.GET_UNCLAIMED_PRIZES_BY_GAME_ID, () =>
    GamesService.getGameUnclaimedPrizesByGameId(id, page, constants.JACKPOT_RESULTS_PER_PAGE),
  )

export const fetchRelatedGames = (id: Id) =>
  load(types.RELATED_GAMES, () => GamesService.getAllRelatedGames(id))

/** The promotions whose drawings take tickets of the game. */
export const fetchPromotionsForGame = (id: Id, page: number, sort?: string) =>
  load(types.GAME_DRAWS, async () => {
    const drawIds = await GamesService.getAllDrawIdsForGame(id)
    if (!drawIds?.length) return { content: [], page: {} }

    const size = constants.DRAWS_PER_PAGE
    const answer = await PromotionsService.getAllPromotionsByDrawPaged(drawIds, page, size, sort)
    return { content: Promotion.JsonToEntities(answer.content), page: answer.page }
  })

export const fetchActiveDrawsForGame = (id: Id) =>
  load(types.GAME_ACTIVE_DRAWS, () => GamesService.getActiveDrawsForGame(id))

export const fetchPromotionFromActiveDraw =
  (drawIds: readonly Id[]): Thunk =>
  (dispatch) => {
    const payload = PromotionsService.getPromotionFromActiveDraw(drawIds)
    dispatch({ type: DrawsActionTypes.FETCH_PROMOTIONS_FROM_ACTIVE_DRAW, payload }).catch(
      (error: unknown) => console.warn('The promotions of the drawings are missing', error),
    )
  }

/** The number that a game has at its provider. */
export const getExternalGameId = (firstKey: Id, secondKey: Id) =>
  load(types.GET_EXTERNAL_GAME_ID, () => GamesService.getExternalGameId(firstKey, secondKey))

export const downloadFile =
  (file?: string, fileName?: string, fileType?: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    await DownloadService.downloadFile(file, fileName, fileType)
    dispatch({ type: types.DOWNLOAD_FILE })
  }

export const resetGameDetails = () => ({ type: types.RESET_GAME })
