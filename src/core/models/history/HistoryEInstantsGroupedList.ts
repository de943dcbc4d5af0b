import { greatestFirst } from '../games/greatestFirst'
import type { HistoryEInstantGrouped } from './HistoryEInstantGrouped'
import { listOf } from '../listOf'

export class HistoryEInstantsGroupedList extends Array<HistoryEInstantGrouped> {
  /** Sorts this very list, newest first. */
  getTransactionDateSorted(): HistoryEInstantsGroupedList {
    this.sort(greatestFirst(({ transactionDate }) => transactionDate))
    return listOf(HistoryEInstantsGroupedList, this)
  }
}
