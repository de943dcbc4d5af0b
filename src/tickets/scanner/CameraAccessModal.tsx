import { i18n } from '../../foundation/strings/i18n'
import { openAppSettings } from '../../platform/appSettings'
import { Button } from '../../ui/Button'
import { ButtonRow } from '../../ui/modals/ButtonRow'
import { Dialog } from '../../ui/modals/Dialog'
import { Text } from '../../ui/Text'
import { useOnReturnToApp } from '../../ui/useOnReturnToApp'

type Props = {
  /** There is no camera to give access to. */
  isMissing: boolean
  onDismiss: () => void
  onReturnedFromSettings: () => void
}

/** Tells why the scanner can't see, and leads to where the player can change it. */
export function CameraAccessModal({ isMissing, onDismiss, onReturnedFromSettings }: Props) {
  useOnReturnToApp(true, onReturnedFromSettings)
  const openSettings = isMissing ? undefined : openAppSettings
  const message = isMissing
    ? missing
    : openSettings
      ? i18n.t('scanTicket.cameraAccess.message')
      : refused

  return (
    <Dialog
      isVisible
      name={message}
      onClose={onDismiss}
      buttons={
        <ButtonRow>
          <Button size="text" onPress={onDismiss}>
            {i18n.t('scanTicket.cameraAccess.backButton')}
          </Button>
          {openSettings && (
            <Button size="text" onPress={() => void openSettings()}>
              {i18n.t('scanTicket.cameraAccess.settingsButton')}
            </Button>
          )}
        </ButtonRow>
      }
    >
      <Text variant="body1" tone="primary">
        {message}
      </Text>
    </Dialog>
  )
}

const missing = 'No camera could be started on this device.'
const refused =
  'QV Lottery does not have access to your camera. To enable access, allow the camera for this page in your browser.'
