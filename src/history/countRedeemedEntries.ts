import type { HistoryReward } from '../core/models/history/HistoryReward'

/** Adds up the quantities of several redemptions. */
export const countRedeemedEntries = (redemptions: readonly HistoryReward[]) =>
  redemptions.reduce((sum, { quantity }) => sum + (quantity || 0), 0)
