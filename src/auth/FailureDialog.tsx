import { Button } from '../ui/Button'
import { Dialog } from '../ui/modals/Dialog'

type Props = {
  isVisible: boolean
  title?: string
  message: string
  caption: string
  /** The button, the phone's back button and a press beside the dialog. */
  onClose: () => void
}

/** Tells why a sign-in has failed. */
export const FailureDialog = ({ message, caption, ...props }: Props) => (
  <Dialog {...props} closesBeside buttons={<Button onPress={props.onClose}>{caption}</Button>}>
    {message}
  </Dialog>
)
