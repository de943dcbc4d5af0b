import { StyleSheet } from 'react-native'
import type { TicketSubmissionPrizeDTOList } from '../../core/models/tickets/TicketSubmissionPrizeDTOList'
import { i18n } from '../../foundation/strings/i18n'
import { withApostrophes } from '../dialogs/withApostrophes'
import { countEntries } from './entryCounts'
import { entryText } from './entryText'
import { Count, EntriesCard, Line, Watermark } from './summaryParts'

type Props = {
  prizes: TicketSubmissionPrizeDTOList
  hasBonusLoyaltyPoints: boolean
  hasEntriesOnly: boolean
}

type Counts = NonNullable<ReturnType<typeof countEntries>>

/** The entries that a game without points has revealed or multiplied. */
export function EntryPrizeView({ prizes, hasBonusLoyaltyPoints, hasEntriesOnly }: Props) {
  const counts = countEntries(prizes)
  if (hasBonusLoyaltyPoints || !counts) return null

  return (
    <EntriesCard testID="Digital reveal modal entriesMessage parent, view">
      <Watermark style={StyleSheet.absoluteFill} />
      <Line>{i18n.t('ticket.digitalReveal.congratulations')}</Line>
      {hasEntriesOnly ? <RevealedEntries {...counts} /> : <MultipliedEntries {...counts} />}
    </EntriesCard>
  )
}

function MultipliedEntries({ lead, total, priceBase }: Counts) {
  const bonus = total - priceBase
  return (
    <>
      <Line>{i18n.t('ticket.digitalReveal.entriesMultiply')}</Line>
      <Line variant="h4">
        <Count>{`+${bonus}`}</Count>
      </Line>
      <Line>
        {bonus > 1
          ? i18n.t('ticket.digitalReveal.bonusEntry_plural')
          : i18n.t('ticket.digitalReveal.bonusEntry')}
      </Line>
      <Line>
        {i18n.t('ticket.digitalReveal.youWillReceive')}
        <Count>{` ${total} `}</Count>
        {entryText(total, lead)}
      </Line>
    </>
  )
}

function RevealedEntries({ lead, leadAmount, total, extra, gameConfig }: Counts) {
  const name = withApostrophes(lead.draw?.name)
  const showsParts = extra > 0 && !gameConfig.isBaseEqualTicketPrice
  return (
    <>
      <Line>{i18n.t('ticket.digitalReveal.youReceived')}</Line>
      <Line variant="h4">
        <Count>{total}</Count>
      </Line>
      <Line>
        {entryWord(total)}
        {extra === 0 && ` for ${name}`}
      </Line>
      {showsParts && (
        <Line>
          <Count>{leadAmount}</Count>
          {name && ` ${entryWord(leadAmount)} +`}
          <Count>{` ${extra} `}</Count>
          {[gameConfig.bonusText, entryWord(extra)].filter(Boolean).join(' ')}
          {` for ${name}`}
        </Line>
      )}
    </>
  )
}

const entryWord = (count: number) => (count > 1 ? 'Entries' : 'Entry')
