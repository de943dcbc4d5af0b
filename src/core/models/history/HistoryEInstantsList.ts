import { greatestFirst } from '../games/greatestFirst'
import type { HistoryEInstant } from './HistoryEInstant'
import { listOf } from '../listOf'

export class HistoryEInstantsList extends Array<HistoryEInstant> {
  /** Sorts this very list, newest first. */
  getTransactionDateSorted(): HistoryEInstantsList {
    this.sort(greatestFirst(({ transactionDate }) => transactionDate))
    return listOf(HistoryEInstantsList, this)
  }
}
