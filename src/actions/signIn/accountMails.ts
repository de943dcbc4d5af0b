import { AuthenticationActionTypes as types } from '../../core/auth/AuthenticationActionTypes'
import { AccountService } from '../../core/services/AccountService'
import type { ApiRejection } from '../../foundation/http/BaseAPI'
import { FAILURE, REQUEST, SUCCESS } from '../../store/actionTypes'
import { showError } from '../../store/slices/app'
import type { Thunk } from '../../store/types'
import type { Navigator } from './destination'
import {
  showAccountDisabledMessage,
  showAccountLockedMessage,
  showAccountSuspendedMessage,
  showEmailNotFoundMessage,
  showUnknownErrorMessage,
} from './signInDialogs'

type Refusal = { errorKey?: string; message?: string }

const refusalOf = (error: unknown) => ((error as ApiRejection).payload ?? {}) as Refusal

const resetDialogs = new Map([
  ['error.uaaUser.resetPasswordLockout', showAccountLockedMessage],
  ['error.uaaUser.resetPasswordDeactivated', showAccountDisabledMessage],
  ['error.uaaUser.resetPasswordSuspended', showAccountSuspendedMessage],
  ['error.email.notfound', showEmailNotFoundMessage],
])

/** Sends a mail that lets the player choose a new password. */
export const sendPasswordResetInstructions =
  (emailAddress: string, navigation: Navigator): Thunk<Promise<void>> =>
  async (dispatch) => {
    const type = types.SEND_PASSWORD_RESET_INSTRUCTIONS
    const tellSent = () => navigation.navigate('PasswordInstructionsSent', { emailAddress })

    dispatch({ type: REQUEST(type) })
    try {
      const payload = await AccountService.sendPasswordResetInstructions(emailAddress)
      dispatch({ type: SUCCESS(type), payload })
      tellSent()
    } catch (error) {
      const { errorKey } = refusalOf(error)
      const showReason = errorKey ? resetDialogs.get(errorKey) : showUnknownErrorMessage
      if (showReason) dispatch(showReason())
      // Other refusals look like a success, so that nobody learns who has an account.
      else tellSent()
      dispatch({ type: FAILURE(type) })
    }
  }

const activationDialogs = new Map([
  ['error.uaaUser.resendActivationLockout', showAccountLockedMessage],
  ['error.uaaUser.resendActivationSuspended', showAccountSuspendedMessage],
])

/** Sends the mail again that activates a new account. */
export const sendAccountActivationInstructions =
  (emailAddress: string, navigation: Navigator): Thunk<Promise<void>> =>
  async (dispatch) => {
    const type = types.SEND_ACCOUNT_ACTIVATION_INSTRUCTIONS
    const tellSent = () => navigation.navigate('ResendActivationSent', { emailAddress })

    dispatch({ type: REQUEST(type) })
    try {
      const payload = await AccountService.sendAccountActivationInstructions(emailAddress)
      dispatch({ type: SUCCESS(type), payload })
      tellSent()
    } catch (error) {
      const { message, errorKey } = refusalOf(error)
      const showReason = message ? activationDialogs.get(message) : dialogOfKey(errorKey)
      if (showReason) dispatch(showReason())
      else tellSent()
      dispatch({ type: FAILURE(type) })
    }
  }

function dialogOfKey(errorKey?: string) {
  if (errorKey === 'error.email.notfound') return showEmailNotFoundMessage
  return errorKey === 'error.uaaUser.resendActivationSuspended'
    ? showAccountSuspendedMessage
    : showUnknownErrorMessage
}

/** Sends the mail that reactivates a suspended account. Answers whether it went out. */
export const sendAccountReactivationInstructions =
  (emailAddress: string): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      await AccountService.sendAccountReactivationInstructions(emailAddress)
      return true
    } catch (error) {
      dispatch(showError({ message: (error as ApiRejection).message || 'error.general' }))
      return false
    }
  }
