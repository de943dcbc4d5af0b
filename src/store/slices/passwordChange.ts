import type { ApiRejection } from '../../foundation/http/BaseAPI'
import { FAILURE, REQUEST, SUCCESS } from '../actionTypes'
import { createReducer } from '../createReducer'

export const PasswordChangeActionTypes = {
  CHECK_PASSWORD: 'password-strength/CHECK_PASSWORD',
  CHANGE_PASSWORD: 'password-strength/CHANGE_PASSWORD',
  CLEAR_CURRENT_PASSWORD_VALID: 'password-strength/CLEAR_CURRENT_PASSWORD_VALID',
  CLOSE_MODAL: 'password-strength/CLOSE_MODAL',
  RESET_CHANGE_PASSWORD: 'password-strength/RESET_CHANGE_PASSWORD',
} as const

const types = PasswordChangeActionTypes

export type PasswordChangeState = {
  loading: boolean
  errorMessage?: string
  success: boolean
  failure: boolean
  currentPasswordValid?: boolean
  /** The current password is being checked. */
  checking: boolean
}

export const initialState = (): PasswordChangeState => ({
  loading: false,
  errorMessage: undefined,
  success: false,
  failure: false,
  currentPasswordValid: undefined,
  checking: false,
})

export const passwordChange = createReducer(initialState, {
  [REQUEST(types.CHANGE_PASSWORD)]: () => ({ loading: true }),
  [SUCCESS(types.CHANGE_PASSWORD)]: () => ({ errorMessage: '', failure: false, success: true }),
  [FAILURE(types.CHANGE_PASSWORD)]: (_, { message }: ApiRejection) => ({
    errorMessage: message,
    failure: true,
    success: false,
  }),

  [REQUEST(types.CHECK_PASSWORD)]: () => ({ checking: true }),
  [SUCCESS(types.CHECK_PASSWORD)]: (_, currentPasswordValid: boolean) => ({
    checking: false,
    loading: false,
    currentPasswordValid,
  }),
  [FAILURE(types.CHECK_PASSWORD)]: () => ({ checking: false, currentPasswordValid: false }),

  [types.CLEAR_CURRENT_PASSWORD_VALID]: () => ({ currentPasswordValid: undefined }),
  [types.CLOSE_MODAL]: () => ({ errorMessage: '', failure: false, success: false }),
})
