import { coreDates } from '../../../foundation/dates/coreDates'
import { greatestFirst } from '../games/greatestFirst'
import type { HistoryReward } from './HistoryReward'
import { listOf } from '../listOf'
import { redemptionSeconds } from './redemptionSeconds'

/** All redemptions of one reward. */
export type HistoryRewardGroup = {
  /** Unix seconds: the drawing that the reward enters, or else the latest redemption. */
  referenceDate: number
  displayDate: string
  rewards: HistoryReward[]
}

export class GroupedHistoryRewardsList extends Array<HistoryRewardGroup> {
  /** Changes the dates that the given redemptions show to the minute. */
  createGroupedList(redemptions: readonly HistoryReward[]): GroupedHistoryRewardsList {
    const byReward: Record<string, HistoryReward[]> = {}
    for (const redemption of redemptions) {
      redemption.dateCreated = coreDates.formatUnixLongMonthDayCommaYearHourTime(
        redemptionSeconds(redemption),
      )
      const group = (byReward[redemption.reward_id] ??= [])
      group.push(redemption)
    }

    const groups = Object.values(byReward).map((rewards) => ({ ...dateOf(rewards), rewards }))
    return listOf(
      GroupedHistoryRewardsList,
      groups.sort(greatestFirst(({ referenceDate }) => referenceDate)),
    )
  }
}

function dateOf(rewards: readonly HistoryReward[]) {
  const drawDate = rewards[0]?.extra_data?.draw_date
  if (drawDate) {
    const drawTime = coreDates.parseLocalISOString(drawDate).getTime()
    const referenceDate = Math.round(drawTime / 1000)
    return {
      referenceDate,
      displayDate: coreDates.formatLocalUnixMonthOrdinalDayYear(referenceDate),
    }
  }

  const [latest] = rewards
    .filter(({ date_created }) => date_created)
    .sort(greatestFirst(({ date_created }) => date_created))
  const referenceDate = latest ? redemptionSeconds(latest) : 0
  return { referenceDate, displayDate: coreDates.formatUnixMonthOrdinalDayYear(referenceDate) }
}
