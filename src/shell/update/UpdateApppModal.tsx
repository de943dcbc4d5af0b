import { Keyboard } from 'react-native'
import { i18n } from '../../foundation/strings/i18n'
import { Button } from '../../ui/Button'
import { ModalCard } from '../../ui/modals/ModalCard'
import { DialogButtons, DialogText, DialogTitle } from '../../ui/modals/DialogText'

type Props = {
  visible: boolean
  /** As text; only a zero lets the player go on without the update. */
  forceUpdate?: string
  onUpdate: () => void
  onDismiss: () => void
}

/** Asks for a newer version of the app. */
export function UpdateApppModal({ visible, forceUpdate = '', onUpdate, onDismiss }: Props) {
  const [title, text] = [i18n.t('appUpdate.header'), i18n.t('appUpdate.body')]

  return (
    <ModalCard
      turn="update"
      isVisible={visible}
      name={`${title}. ${text}`}
      onLayout={() => Keyboard.dismiss()}
      buttons={
        <DialogButtons>
          {Number.parseInt(forceUpdate, 10) === 0 && (
            <Button size="text" onPress={onDismiss}>
              {i18n.t('appUpdate.laterBtn')}
            </Button>
          )}
          <Button size="small" onPress={onUpdate}>
            {i18n.t('appUpdate.nowBtn')}
          </Button>
        </DialogButtons>
      }
    >
      <DialogTitle>{title}</DialogTitle>
      <DialogText>{text}</DialogText>
    </ModalCard>
  )
}
