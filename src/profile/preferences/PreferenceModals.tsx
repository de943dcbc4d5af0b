import { recordEvent } from '../../foundation/googleAnalyticsTracker'
import { translate } from '../../foundation/strings/i18n'
import { inPlainWords } from '../../foundation/strings/inPlainWords'
import { EarnPointsModal } from '../../ui/modals/EarnPointsModal'
import { NoticeModal } from './NoticeModal'
import type { usePreferences } from './usePreferences'
import type { useSavePreferences } from './useSavePreferences'

type Props = {
  preferences: Pick<ReturnType<typeof usePreferences>, 'error' | 'clearError'>
  saving: ReturnType<typeof useSavePreferences>
}

/** What there is to tell after a load or a save. A save that went well ends the visit. */
export function PreferenceModals({ preferences, saving }: Props) {
  const { points, closePoints, closeSuccess, leave } = saving
  const hasPoints = points !== undefined

  const confirmPoints = () => {
    recordEvent(pointsConfirmed, pointsConfirmed)
    closePoints()
    leave()
  }
  const confirmSuccess = () => {
    closeSuccess()
    // The points are still to be told.
    if (!hasPoints) leave()
  }

  return (
    <>
      <NoticeModal
        isVisible={!!preferences.error}
        title="Error"
        text={inPlainWords(preferences.error ?? '')}
        onClose={preferences.clearError}
      />
      <EarnPointsModal
        isVisible={hasPoints}
        title="earnModal.title"
        pointEarned={points}
        onPress={confirmPoints}
      />
      <NoticeModal
        isVisible={saving.showSuccessModal}
        title="Success"
        text={translate('preferences.success', 'Push notification setting saved')}
        onClose={confirmSuccess}
      />
    </>
  )
}

const pointsConfirmed = {
  source: 'S_Preferences',
  componentName: 'EarnPointsModal',
  action: 'NavigateToPreviousScreen',
}
