import { useState } from 'react'
import { i18n } from '../../foundation/strings/i18n'
import { Button } from '../../ui/Button'
import { ModalCard } from '../../ui/modals/ModalCard'
import { DialogButtons, DialogText, DialogTitle } from '../../ui/modals/DialogText'
import type { MaintenanceConfig } from './MaintenanceConfig'

type Props = {
  maintenanceConfig?: MaintenanceConfig
  /** Looks whether the app is open again. */
  onRetry?: () => Promise<void>
}

/** Closes the app for as long as the lottery works on it. */
export function MaintenanceModal({ maintenanceConfig, onRetry }: Props) {
  const title = maintenanceConfig?.title || i18n.t('maintenance.title')
  const message = maintenanceConfig?.message || i18n.t('maintenance.message')

  return (
    <ModalCard
      turn="maintenance"
      isVisible={maintenanceConfig?.isEnabled}
      testID="Maintenance modal"
      name={`${title}. ${message}`}
      backdropColor="rgba(0, 0, 0, 0.8)"
      buttons={onRetry && <MaintenanceRetryButton onPress={onRetry} />}
    >
      <MaintenanceTitle title={title} />
      <MaintenanceMessage message={message} />
    </ModalCard>
  )
}

export const MaintenanceTitle = ({ title }: { title: string }) => (
  <DialogTitle testID="Maintenance title" numberOfLines={2} style={{ fontSize: 16.86 }}>
    {title}
  </DialogTitle>
)

export const MaintenanceMessage = ({ message }: { message: string }) => (
  <DialogText testID="Maintenance message">{message}</DialogText>
)

export function MaintenanceRetryButton({ onPress }: { onPress: () => Promise<void> }) {
  const [isBusy, setBusy] = useState(false)

  async function retry() {
    setBusy(true)
    await onPress()
    setBusy(false)
  }

  return (
    <DialogButtons>
      <Button
        testID="Maintenance button retry"
        size="text"
        busy={isBusy}
        onPress={() => void retry()}
      >
        {i18n.t('maintenance.retryButton')}
      </Button>
    </DialogButtons>
  )
}
