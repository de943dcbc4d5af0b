import { Button } from '../../ui/Button'
import { ModalCard } from '../../ui/modals/ModalCard'
import { DialogButtons, DialogText, DialogTitle } from '../../ui/modals/DialogText'

type Props = { visible: boolean; message?: string; onOk: () => void }

const title = 'Application Error'
const unknownError = 'The system has encountered an unexpected error, please try again later.'

/** A failure that the iLottery vendor's own screens report. */
export function SdkErrorModal({ visible, message = '', onOk }: Props) {
  const words = message.replace(/<[^>]+>/g, '')
  const text = words.trim() ? words : unknownError

  return (
    <ModalCard
      turn="vendorError"
      isVisible={visible}
      name={`${title}. ${text}`}
      onBack={onOk}
      onPressBeside={onOk}
      buttons={
        <DialogButtons style={{ justifyContent: 'flex-end' }}>
          <Button size="text" onPress={onOk}>
            Ok
          </Button>
        </DialogButtons>
      }
    >
      <DialogTitle>{title}</DialogTitle>
      <DialogText>{text}</DialogText>
    </ModalCard>
  )
}
