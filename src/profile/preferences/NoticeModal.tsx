import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/modals/Dialog'

type Props = { isVisible: boolean; title: string; text: string; onClose: () => void }

/** Tells how something went. "OK" and a press beside it close it. */
export const NoticeModal = ({ text, onClose, ...props }: Props) => (
  <Dialog
    {...props}
    closesBeside
    buttons={
      <Button size="text" onPress={onClose}>
        OK
      </Button>
    }
    onClose={onClose}
  >
    {text}
  </Dialog>
)
