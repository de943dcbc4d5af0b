import { FailureDialog } from '../FailureDialog'

type Props = { visible: boolean; message: string; onOk: () => void }

/** What the iLottery vendor has to say about a sign-in. */
export const NGErrorModal = ({ visible, message, onOk }: Props) => (
  <FailureDialog isVisible={visible} message={message} caption="Ok" onClose={onOk} />
)
