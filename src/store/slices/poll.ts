import type { Poll, PollResult } from '../../core/models/loyalty/Poll'
import type { ApiRejection } from '../../foundation/http/BaseAPI'
import { SUCCESS } from '../actionTypes'
import { createReducer } from '../createReducer'
import { loaded, requestPhases } from '../requestPhases'

export const FETCH_POLL_DETAILS = 'poll/FETCH_POLL_DETAILS'
export const SUBMIT_POLL = 'poll/SUBMIT_POLL'
export const ERROR_RESET = 'poll/ERROR_RESET'
export const RESET = 'poll/RESET'

export type PollState = {
  loading: boolean
  errorMessage: ApiRejection | null
  poll: Poll | null
  /** The answer to the player's vote. */
  pollPostResponse: PollResult | null
}

export const initialState = (): PollState => ({
  loading: false,
  errorMessage: null,
  poll: null,
  pollPostResponse: null,
})

const requests = [FETCH_POLL_DETAILS, SUBMIT_POLL]

export const poll = createReducer(initialState, {
  ...requestPhases(requests),
  [SUCCESS(FETCH_POLL_DETAILS)]: (_, details: Poll) => ({
    ...loaded,
    poll: details,
  }),
  [SUCCESS(SUBMIT_POLL)]: (_, pollPostResponse: PollResult) => ({
    ...loaded,
    pollPostResponse,
  }),
  [ERROR_RESET]: () => ({ errorMessage: null }),
  [RESET]: initialState,
})
