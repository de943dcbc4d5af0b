import { coreDates } from '../../../foundation/dates/coreDates'
import { listOf } from '../listOf'
import { readText } from '../readAnswer'
import { groupEntryCode } from './groupEntryCode'
import type { TicketEntryHistory, TicketEntryHistoryPrize } from './TicketEntryHistory'

export class TicketEntryHistoryList extends Array<TicketEntryHistory> {
  getEnteredTimeConverted(showRawCode = false): TicketEntryHistoryList {
    for (const row of this) {
      if (row.enteredTime) {
        const entered = coreDates.zonedDateTimeFor(row.enteredTime)
        row.enteredDateConverted = entered.format('MMM Do, YYYY')
        row.enteredTimeConverted = entered.format('hh:mm a')
      }
      Object.assign(row, ticketNumber(row, showRawCode))
      row.prizes?.sort((one, other) => typeOf(one).localeCompare(typeOf(other)))
    }
    return listOf(TicketEntryHistoryList, this)
  }
}

const typeOf = ({ prizeType }: TicketEntryHistoryPrize) => readText(prizeType) ?? ''

function ticketNumber({ ticket }: TicketEntryHistory, showRawCode: boolean) {
  const { gameNumber, bookNumber, ticketNumber, validationCode, entryCode, transactionId } =
    ticket ?? {}

  if (!validationCode && entryCode) {
    const sizes = entryCode.length === 30 ? [6, 5, 5, 5, 5, 4] : undefined
    return {
      barcodeDisplayValue: showRawCode ? String(entryCode) : groupEntryCode(entryCode, sizes),
    }
  }
  if (!validationCode && transactionId) {
    return { barcodeDisplayValue: transactionId, isOnlineEntry: true }
  }
  const parts = [gameNumber, bookNumber, ticketNumber, validationCode]
  return { barcodeDisplayValue: parts.filter(Boolean).join('-') }
}
