import type { GamesActionTypes } from '../core/models/games/GamesActionTypes'
import type { CLEAR_APP_STATE } from './actionTypes'

/** Actions that no slice reduces, with what they carry. */
export type OtherPayloads = {
  [CLEAR_APP_STATE]: void
  [GamesActionTypes.DOWNLOAD_FILE]: void
}
