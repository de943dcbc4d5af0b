import type { GamesActionTypes } from '../core/models/games/GamesActionTypes'
import type { HistoryActionTypes } from '../core/models/history/HistoryActionTypes'
import type { DrawsActionTypes } from '../core/models/promotions/DrawsActionTypes'
import type { CLEAR_APP_STATE } from './actionTypes'

/** Actions that no slice reduces, with what they carry. */
type PlainActions = {
  [CLEAR_APP_STATE]: void
  [GamesActionTypes.DOWNLOAD_FILE]: void
  [DrawsActionTypes.POST_GIVEAWAY_PROMOTION_ENTRIES]: unknown
}

/** Requests whose answer no slice keeps, with that answer. */
type Answers = {
  [HistoryActionTypes.DOWNLOAD_FILE]: void
  [DrawsActionTypes.DOWNLOAD_DRAW_FILE]: void
}

export type OtherPayloads = PlainActions & {
  [Type in keyof Answers as `${Type}_FULFILLED`]: Answers[Type]
}
