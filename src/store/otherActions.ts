import type { GamesActionTypes } from '../core/models/games/GamesActionTypes'
import type { HistoryActionTypes } from '../core/models/history/HistoryActionTypes'
import type { LoyaltyActionTypes } from '../core/models/loyalty/LoyaltyActionTypes'
import type { DrawsActionTypes } from '../core/models/promotions/DrawsActionTypes'
import type { PromoCodeScanAction } from '../core/models/tickets/PromoCodeScanAction'
import type { TicketCheckingScanAction } from '../core/models/tickets/TicketCheckingScanAction'
import type { TicketVerdict } from '../core/models/tickets/TicketVerdict'
import type { PromoCodeReply } from '../core/services/LoyaltyService'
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
  [DrawsActionTypes.OPT_OUT_SUBMIT]: unknown
  [LoyaltyActionTypes.VALIDATE_PROMO_CODE]: PromoCodeReply
  [TicketCheckingScanAction.CHECK_SCRATCH_TICKET_BAR_CODE]: TicketVerdict
  [PromoCodeScanAction.CHECK_PROMO_CODE_BAR_CODE]: string
}

export type OtherPayloads = PlainActions & {
  [Type in keyof Answers as `${Type}_FULFILLED`]: Answers[Type]
}
