import { StyleSheet } from 'react-native'
import { PrizeStatus } from '../../core/models/tickets/PrizeStatus'
import type { TicketSubmissionPrizeDTOList } from '../../core/models/tickets/TicketSubmissionPrizeDTOList'
import { i18n } from '../../foundation/strings/i18n'
import { MessageModal } from '../../ui/modals/MessageModal'
import { hasOwnDialog } from './hasOwnDialog'

type Props = {
  prizes: TicketSubmissionPrizeDTOList
  hasEarnedNothing: boolean
  onDismiss: () => void
}

/** Speaks of the accepted tickets about which no other dialog has anything to say. */
export function AcceptedTicketModal({ prizes, hasEarnedNothing, onDismiss }: Props) {
  const isPending = prizes.some(({ status }) => status === PrizeStatus.PENDING)

  return (
    <MessageModal
      isVisible={hasEarnedNothing || (prizes.length > 0 && !hasOwnDialog(prizes))}
      title={isPending ? i18n.t('ticketPending.title') : ''}
      text={i18n.t(isPending ? 'ticketPending.message' : 'ticketPending.title')}
      titleStyle={styles.centred}
      textStyle={styles.centred}
      buttons={[{ caption: 'Okay', onPress: onDismiss }]}
    />
  )
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } })
