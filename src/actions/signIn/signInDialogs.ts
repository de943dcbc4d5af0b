import type { ApiRejection } from '../../foundation/http/BaseAPI'
import { NavigationUtil } from '../../foundation/navigation/NavigationUtil'
import { showError, showSuspendedError, type ErrorDialog } from '../../store/slices/app'
import type { SignInDetails } from '../../store/slices/authentication'

const lockedOut =
  'Your account has been locked due to multiple invalid sign-in attempts. To unlock your account, please contact support or try after some time.'

type Refusal = { additionalInformation?: SignInDetails }

/** Tells the player why a sign-in failed, and what to do about it. */
export function triggerLoginError({ message = '', payload }: ApiRejection) {
  const details = (payload as Refusal | null | undefined)?.additionalInformation
  if (details?.errorKey === 'error.uaaAuthentication.suspended') {
    // For example: "Account player@example.com, is suspended"
    return showSuspendedError(message.split(' ')[1] ?? '')
  }
  return showError({ title: 'Sign-in Failed!', buttonText: 'OK', ...describeRefusal(details) })
}

function describeRefusal(details?: SignInDetails): ErrorDialog {
  if (!details) return { message: 'An unknown error has occurred. Please try again later.' }

  switch (details.errorKey) {
    case 'error.uaaAuthentication.notActivated':
      return {
        message: 'Your account has not been activated yet.',
        linkTitle: 'Re-send Activation Email?',
        linkPath: { path: 'ResendActivation', params: { title: 'resend activation email' } },
      }
    case 'error.uaaAuthentication.lockout':
      return { message: lockedOut }
    case 'error.uaaAuthentication.deactivated':
      return { message: 'account.deactivated' }
    case 'error.uaaAuthentication.warning':
      return {
        title: 'Warning!',
        message: `${details.remainingAuthAttempts} more invalid attempts will lock your account.\nTap "Forgot Password?" on the login page to reset your password.`,
      }
    case 'error.password.legacy.reset':
      return {
        title: 'account.legacy.resetTitle',
        message: 'account.legacy.reset',
        ...(NavigationUtil.hasRoute('ForgotPassword') && {
          buttonText: 'Reset Password',
          dismissible: false,
          onClose: () => NavigationUtil.navigate('ForgotPassword', { title: 'Forgot Password' }),
        }),
      }
    default:
      return { message: 'Your email and/or password do not match.' }
  }
}

const createWarning = (title: string, message: string) => () =>
  showError({ title, message, buttonText: 'OK' })

export const showAccountLockedMessage = createWarning('Warning!', lockedOut)
export const showAccountSuspendedMessage = createWarning(
  'Warning!',
  'Account is deactivated, please contact the Customer Service.',
)
export const showEmailNotFoundMessage = createWarning('Warning!', 'account.emailNotFound')
export const showUnknownErrorMessage = createWarning('Whoops!', 'Something went wrong!')
export const showAccountDisabledMessage = createWarning('Error!', 'account.deactivated')
