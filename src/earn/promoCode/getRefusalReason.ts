import type { PromoCodeOutcome } from '../../actions/activities/promoCodes'

/** Returns the back end's reason why a code has earned nothing. */
export function getRefusalReason({ error, message, payload }: PromoCodeOutcome) {
  const { title } = (payload ?? {}) as { title?: string }
  const { message: errorMessage } = (error ?? {}) as { message?: string }
  const reason = error
    ? errorMessage || (typeof error === 'string' && error)
    : message && (title || message)
  return reason || 'Unknown error, please try again.'
}
