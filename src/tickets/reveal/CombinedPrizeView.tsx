import { StyleSheet } from 'react-native'
import type { TicketSubmissionPrizeDTOList } from '../../core/models/tickets/TicketSubmissionPrizeDTOList'
import { i18n } from '../../foundation/strings/i18n'
import { useTicketColors } from '../dialogs/useTicketColors'
import { entryText } from './entryText'
import { Count, EntriesCard, Line, Watermark } from './summaryParts'

type Props = {
  prizes: TicketSubmissionPrizeDTOList
  hasBonusLoyaltyPoints: boolean
}

/** How a game that also revealed points has multiplied the entries. */
export function CombinedPrizeView({ prizes, hasBonusLoyaltyPoints }: Props) {
  const { accent: color } = useTicketColors()
  const [lead] = prizes.getEntries(true)
  if (!hasBonusLoyaltyPoints || !lead) return null

  const { amount = 0, prizeLevelBreakdown } = lead
  const { baseAmount = 0, baseMultiplier = 0 } = prizeLevelBreakdown ?? {}
  return (
    <EntriesCard testID="Digital reveal modal entriesMessage parent, view">
      <Watermark style={StyleSheet.absoluteFill} />
      <Line>
        {i18n.t('ticket.digitalReveal.entriesMultiply')}
        {'\n'}
        <Count style={{ color }}>{baseAmount}</Count>{' '}
        {baseAmount > 1
          ? i18n.t('ticket.digitalReveal.numberOfEntriesMultiplied_plural')
          : i18n.t('ticket.digitalReveal.numberOfEntriesMultiplied')}
      </Line>
      <Line variant="h4" style={{ color }}>{`${baseMultiplier}X`}</Line>
      <Line>
        {i18n.t('ticket.digitalReveal.youWillReceive')}
        <Count style={{ color }}>{` ${amount} `}</Count>
        {entryText(amount, lead)}
      </Line>
    </EntriesCard>
  )
}
