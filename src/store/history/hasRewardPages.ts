import { constants } from '../../foundation/config/constants'
import { hasFeature } from '../hasFeature'
import type { RootState } from '../types'

/** Whether the rewards come page by page and of a period. The older service answers with all of them. */
export const hasRewardPages = (state: RootState) =>
  constants.SHOW_PAGINATION_IN_REWARDS && hasFeature(state, 'REDEMPTION_HISTORY_V2')
