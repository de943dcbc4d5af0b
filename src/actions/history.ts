import { HistoryActionTypes as types } from '../core/models/history/HistoryActionTypes'
import type { TicketEntryHistory } from '../core/models/history/TicketEntryHistory'
import { DownloadService } from '../core/services/DownloadService'
import { EInstantService } from '../core/services/EInstantService'
import { HistoryService } from '../core/services/HistoryService'
import { InteractiveGameService } from '../core/services/InteractiveGameService'
import { PromotionsService } from '../core/services/PromotionsService'
import { constants } from '../foundation/config/constants'
import { errorService } from '../foundation/errorService'
import { load } from '../store/load'
import type { Thunk } from '../store/types'

// Pages are counted from 0. Most lists load in the background: their slice tells when they are there.

const pageSize = () => constants.HISTORY_ITEMS_PER_PAGE

export const fetchUserActivitiesHistory =
  (page: number, size: number, reset = false): Thunk =>
  (dispatch) => {
    if (reset) dispatch({ type: types.RESET_USER_ACTIVITY_HISTORY })
    const payload = HistoryService.getUserActivitiesHistory(page + 1, size)
    dispatch({ type: types.USER_ACTIVITY_HISTORY, payload }).catch(errorService.logException)
  }

/** The period in Unix seconds. */
export const filterUserActivitiesHistory =
  (start: number, end: number, page: number, size: number, reset = false): Thunk =>
  (dispatch) => {
    if (reset) dispatch({ type: types.RESET_USER_ACTIVITY_HISTORY })
    const options = { pageNumber: page + 1, pageSize: size }
    const payload = HistoryService.filterUserActivitiesHistory(start, end, options)
    dispatch({ type: types.USER_ACTIVITY_HISTORY_FILTER, payload }).catch(errorService.logException)
  }

type TicketsPage = { page?: number; sort?: string; dateStart?: string; dateEnd?: string }

export const fetchUserTicketEntriesHistory = (
  { page, sort, dateStart, dateEnd }: TicketsPage,
  reset = false,
) =>
  load(types.USER_TICKETS_ENTRY_HISTORY, async () => ({
    response: await HistoryService.getUserTicketEntriesHistory(
      pageSize(),
      page,
      sort,
      dateStart,
      dateEnd,
      constants.SHOW_TICKET_ENTRY_HISTORY_WITHOUT_MASK,
    ),
    reset,
  }))

export const fetchDigitalRevealTokenHistory = (page: number, reset = false) =>
  load(types.DIGITAL_GAMES_HISTORY, async () => ({
    response: await InteractiveGameService.getPlayableTokens(pageSize(), page),
    reset,
  }))

type RewardsPage = { page: number; dateStart?: number; dateEnd?: number; reset?: boolean }

/** The period in Unix seconds. */
export const fetchUserRewardsHistoryV2 = ({
  page,
  dateStart = 0,
  dateEnd = 0,
  reset = false,
}: RewardsPage) =>
  load(types.USER_REWARDS_HISTORY_V2, async () => ({
    response: await HistoryService.getUserRewardsHistoryV2(pageSize(), page, dateStart, dateEnd),
    reset,
  }))

/** All rewards in one answer. */
export const fetchUserRewardsHistory = (): Thunk => (dispatch) => {
  const payload = HistoryService.getUserRewardsHistory()
  dispatch({ type: types.USER_REWARDS_HISTORY, payload }).catch(errorService.logException)
}

export const fetchUserDrawsHistory =
  ({ page }: { page?: number }, reset = false): Thunk =>
  (dispatch) => {
    if (reset) dispatch({ type: types.RESET_USER_DRAW_HISTORY })
    const payload = PromotionsService.fetchSecondChanceDrawHistory(pageSize(), page)
    dispatch({ type: types.USER_DRAWS_HISTORY, payload }).catch(errorService.logException)
  }

/** The player's entries into one drawing. */
export const fetchSecondChanceTicketHistory =
  (drawId: number | string): Thunk =>
  (dispatch) => {
    const payload = PromotionsService.fetchSecondChanceDrawEntries(Number(drawId))
    dispatch({ type: types.SECOND_CHANCE_TICKET_GAME_HISTORY, payload }).catch(
      errorService.logException,
    )
  }

export const fetchUserEinstantHistory =
  (page: number, reset = false): Thunk =>
  (dispatch) => {
    if (reset) dispatch({ type: types.RESET_USER_EINSTANT_HISTORY })
    const payload = EInstantService.getEinstantBetHistory(page, pageSize())
    dispatch({ type: types.USER_EINSTANTS_HISTORY, payload }).catch(errorService.logException)
  }

/** The plays of one digital instant game. */
export const fetchEinstantHistoryDetails =
  (gameId: number | string, page: number): Thunk =>
  (dispatch) => {
    const payload = EInstantService.getEinstantBetHistoryDetails(gameId, page, pageSize())
    dispatch({ type: types.USER_EINSTANTS_HISTORY_DETAILS, payload }).catch(
      errorService.logException,
    )
  }

/** From before the migration. */
export const fetchUserPastActivityHistory =
  (page: number, reset = false): Thunk =>
  (dispatch) => {
    if (reset) dispatch({ type: types.RESET_USER_PAST_ACTIVITY_HISTORY })
    const payload = HistoryService.getUserPastActivityHistory(pageSize(), page)
    dispatch({ type: types.USER_PAST_ACTIVITY_HISTORY, payload }).catch(errorService.logException)
  }

/** From before the migration. */
export const fetchUserPastTicketsHistory =
  (page: number, reset = false): Thunk =>
  (dispatch) => {
    if (reset) dispatch({ type: types.RESET_USER_PAST_TICKETS_ENTRY_HISTORY })
    const payload = HistoryService.getUserPastTicketsHistory(pageSize(), page)
    dispatch({ type: types.USER_PAST_TICKETS_ENTRY_HISTORY, payload }).catch(
      errorService.logException,
    )
  }

/** Gives the selected entry the names of its drawings. */
export const fetchDrawsByIds =
  (entry: TicketEntryHistory): Thunk =>
  (dispatch) => {
    const payload = HistoryService.fetchDrawsByIds(entry)
    dispatch({ type: types.FETCH_DRAWS_BY_IDS, payload }).catch(errorService.logException)
  }

export const downloadFile =
  (file?: string): Thunk =>
  (dispatch) => {
    const payload = DownloadService.downloadFile(file)
    dispatch({ type: types.DOWNLOAD_FILE, payload }).catch(errorService.logException)
  }

export const resetState = (): Thunk => (dispatch) => {
  dispatch({ type: types.RESET_STATE })
}

export const setSelectedHistoryItem =
  (entry: TicketEntryHistory): Thunk =>
  (dispatch) => {
    dispatch({ type: types.SET_SELECTED_HISTORY_ITEM, payload: entry })
  }

export const resetSelectedHistoryItem = (): Thunk => (dispatch) => {
  dispatch({ type: types.RESET_SELECTED_HISTORY_ITEM })
}
