import type { ApiRejection } from '../foundation/http/BaseAPI'
import { FAILURE, REQUEST } from './actionTypes'
import { sameChange } from './sameChange'

/**
 * Rows for the table of a reducer: `loading` is true while one of these requests runs, and
 * `errorMessage` holds the last failure. A row that follows can replace one of them.
 */
export const requestPhases = (types: readonly string[]) => ({
  ...sameChange(types.map(REQUEST), () => ({ loading: true })),
  ...sameChange(types.map(FAILURE), (_: unknown, errorMessage: ApiRejection) => ({
    loading: false,
    errorMessage,
  })),
})

/** What a success changes besides its own fields. */
export const loaded = { loading: false, errorMessage: null }
