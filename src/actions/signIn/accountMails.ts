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

type Mail = {
  type:
    | typeof types.SEND_PASSWORD_RESET_INSTRUCTIONS
    | typeof types.SEND_ACCOUNT_ACTIVATION_INSTRUCTIONS
  send: (emailAddress: string) => Promise<unknown>
  /** Tells the player that the mail is on its way. */
  sentRoute: string
  dialogOf: (refusal: Refusal) => (() => ReturnType<typeof showUnknownErrorMessage>) | undefined
}

const mailing =
  ({ type, send, sentRoute, dialogOf }: Mail) =>
  (emailAddress: string, navigation: Navigator): Thunk<Promise<void>> =>
  async (dispatch) => {
    const tellSent = () => navigation.navigate(sentRoute, { emailAddress })

    dispatch({ type: REQUEST(type) })
    try {
      const payload = await send(emailAddress)
      dispatch({ type: SUCCESS(type), payload })
      tellSent()
    } catch (error) {
      const showReason = dialogOf(((error as ApiRejection).payload ?? {}) as Refusal)
      if (showReason) dispatch(showReason())
      // Other refusals look like a success, so that nobody learns who has an account.
      else tellSent()
      dispatch({ type: FAILURE(type) })
    }
  }

const resetDialogs = new Map([
  ['error.uaaUser.resetPasswordLockout', showAccountLockedMessage],
  ['error.uaaUser.resetPasswordDeactivated', showAccountDisabledMessage],
  ['error.uaaUser.resetPasswordSuspended', showAccountSuspendedMessage],
  ['error.email.notfound', showEmailNotFoundMessage],
])

/** Sends a mail that lets the player choose a new password. */
export const sendPasswordResetInstructions = mailing({
  type: types.SEND_PASSWORD_RESET_INSTRUCTIONS,
  send: (emailAddress) => AccountService.sendPasswordResetInstructions(emailAddress),
  sentRoute: 'PasswordInstructionsSent',
  dialogOf: ({ errorKey }) => (errorKey ? resetDialogs.get(errorKey) : showUnknownErrorMessage),
})

const activationDialogs = new Map([
  ['error.uaaUser.resendActivationLockout', showAccountLockedMessage],
  ['error.uaaUser.resendActivationSuspended', showAccountSuspendedMessage],
])

/** Sends the mail again that activates a new account. */
export const sendAccountActivationInstructions = mailing({
  type: types.SEND_ACCOUNT_ACTIVATION_INSTRUCTIONS,
  send: (emailAddress) => AccountService.sendAccountActivationInstructions(emailAddress),
  sentRoute: 'ResendActivationSent',
  dialogOf: ({ message, errorKey }) =>
    message ? activationDialogs.get(message) : dialogOfKey(errorKey),
})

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
