import { groupEntryCode } from '../../core/models/history/groupEntryCode'
import type { SecondChanceEntry } from '../../core/models/promotions/SecondChanceEntry'
import { coreDates } from '../../foundation/dates/coreDates'
import { i18n, translate } from '../../foundation/strings/i18n'
import { showDate } from '../showDate'

/** When an entry into a drawing was made; nothing where nobody knows. */
export const entryDate = ({ entryTime }: SecondChanceEntry) =>
  entryTime
    ? showDate(entryTime, coreDates.formatMomentFullDateAndTimeWithoutSeconds(entryTime))
    : ''

/** Where an entry into a drawing comes from, on lines of its own. */
export function describeEntry(entry: SecondChanceEntry): string {
  const { hasSuperBonus, isCheckInEntry, extraData, gameName = '' } = entry
  if (hasSuperBonus) return `\n${i18n.t('history.superBonus')}\n`
  if (isCheckInEntry) return `\n${describeTicket(entry)}`
  if (extraData) return `\n${translate(extraData)}\n`
  return `\n${gameName}\n${describeTicket(entry)}`
}

function describeTicket(entry: SecondChanceEntry) {
  const { bookNumber, ticketNumber, entryCode, transactionId } = entry
  if (bookNumber && ticketNumber) {
    const parts = [entry.gameNumber, bookNumber, ticketNumber, entry.validationCode]
    return `[${parts.filter(Boolean).join('-')}]`
  }
  if (!entryCode) return `[${transactionId ?? ''}]`
  return entry.isCheckInEntry
    ? `[${i18n.t('history.geoAdventure.checkIn')}${entryCode}]`
    : `[${groupEntryCode(entryCode)}]`
}
