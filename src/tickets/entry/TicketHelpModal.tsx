import { Button } from '../../ui/Button'
import { SampleDialog } from './SampleDialog'
import { SamplePicture } from './SamplePicture'

type Props = {
  visible: boolean
  /** The address of the picture. */
  uri?: string
  onDismiss: () => void
}

/** Shows on one ticket where its numbers stand. */
export const TicketHelpModal = ({ visible, uri, onDismiss }: Props) => (
  <SampleDialog
    visible={visible}
    onDismiss={onDismiss}
    button={<Button onPress={onDismiss}>OK</Button>}
  >
    <SamplePicture uri={uri} />
  </SampleDialog>
)
