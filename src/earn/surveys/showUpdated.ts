import { i18n } from '../../foundation/strings/i18n'
import { showAlert } from '../../platform/views/alert'

/** Tells that answers were saved which earn nothing more. */
export const showUpdated = (onPress?: () => void) =>
  showAlert(i18n.t('survey.successModal.title'), i18n.t('survey.successModal.body'), [
    { text: 'OK', onPress },
  ])
