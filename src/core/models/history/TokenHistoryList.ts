import { createList } from '../createList'
import { groupEntryCode } from './groupEntryCode'
import type { TokenHistory } from './TokenHistory'

export class TokenHistoryList extends Array<TokenHistory> {
  getFormattedData(): TokenHistoryList {
    for (const row of this) {
      const { gameNumber, bookNumber, ticketNumber, validationCode, entryCode } =
        row.ticketEntry ?? {}

      if (bookNumber && ticketNumber) {
        const parts = [gameNumber, bookNumber, ticketNumber, validationCode]
        row.displayTicketNumber = parts.filter(Boolean).join('-')
      } else if (entryCode) {
        row.displayTicketNumber = groupEntryCode(entryCode)
      }
    }
    return createList(TokenHistoryList, this)
  }
}
