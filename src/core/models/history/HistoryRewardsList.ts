import { DateTimeFormatter } from '../../../foundation/dates/DateTimeFormatter'
import { greatestFirst } from '../games/greatestFirst'
import type { HistoryReward } from './HistoryReward'
import { listOf } from '../listOf'
import { redemptionSeconds } from './redemptionSeconds'

export class HistoryRewardsList extends Array<HistoryReward> {
  /** Sorts this very list, newest first, and writes the dates that its rows show. */
  getDateStartSorted(): HistoryRewardsList {
    this.sort(greatestFirst(({ date_created }) => date_created))

    for (const row of this) {
      row.dateCreated = DateTimeFormatter.getFormattedDateFromTimeStamp(
        'historyDateFormat',
        redemptionSeconds(row),
      )
    }
    return listOf(HistoryRewardsList, this)
  }
}
