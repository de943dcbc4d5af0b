import { i18n } from '../../foundation/strings/i18n'
import { trackHistory } from '../trackHistory'
import { PastHistoryButton } from './PastHistoryButton'
import type { TabNavigation } from './TabNavigation'

/** Opens the tickets that the player entered in the lottery's previous system. */
export function PastTicketsButton({ navigation }: { navigation: TabNavigation }) {
  const openPastTickets = () => {
    trackHistory('HistoryTicketEntriesList', 'NavigateToUserPastTicketEntriesHistory')
    navigation.navigate('UserPastTicketsHistoryScreen', {
      title: i18n.t('ticketsEntryHistory.userPastHistoryPageTitle'),
    })
  }
  return (
    <PastHistoryButton
      title={i18n.t('ticketsEntryHistory.viewUserPastHistoryButtonTitle')}
      onPress={openPastTickets}
    />
  )
}
