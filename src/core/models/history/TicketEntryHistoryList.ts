import { coreDates } from '../../../foundation/dates/coreDates'
import { createList } from '../createList'
import { readString } from '../readFields'
import { groupEntryCode } from './groupEntryCode'
import type { TicketEntryHistory, TicketEntryHistoryPrize } from './TicketEntryHistory'

export class TicketEntryHistoryList extends Array<TicketEntryHistory> {
  getEnteredTimeConverted(showRawCode = false): TicketEntryHistoryList {
    for (const row of this) {
      if (row.enteredTime) {
        const entryTime = coreDates.zonedDateTimeFor(row.enteredTime)
        row.enteredDateConverted = entryTime.format('MMM Do, YYYY')
        row.enteredTimeConverted = entryTime.format('hh:mm a')
      }
      Object.assign(row, describeNumber(row, showRawCode))
      // Alphabetical order puts entries before points.
      row.prizes?.sort((first, second) => typeOf(first).localeCompare(typeOf(second)))
    }
    return createList(TicketEntryHistoryList, this)
  }
}

const typeOf = ({ prizeType }: TicketEntryHistoryPrize) => readString(prizeType) ?? ''

/** Returns the fields that show the ticket's number. */
function describeNumber({ ticket }: TicketEntryHistory, showRawCode: boolean) {
  const { gameNumber, bookNumber, ticketNumber, validationCode, entryCode, transactionId } =
    ticket ?? {}

  if (!validationCode && entryCode) {
    const groupSizes = entryCode.length === 30 ? [6, 5, 5, 5, 5, 4] : undefined
    return {
      barcodeDisplayValue: showRawCode ? String(entryCode) : groupEntryCode(entryCode, groupSizes),
    }
  }
  if (!validationCode && transactionId) {
    return { barcodeDisplayValue: transactionId, isOnlineEntry: true }
  }
  const parts = [gameNumber, bookNumber, ticketNumber, validationCode]
  return { barcodeDisplayValue: parts.filter(Boolean).join('-') }
}
