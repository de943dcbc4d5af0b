import type { HistoryReward } from '../core/models/history/HistoryReward'

/** How many of a reward the player has got by several redemptions. */
export const countRedeemedEntries = (redemptions: readonly HistoryReward[]) =>
  redemptions.reduce((sum, { quantity }) => sum + (quantity || 0), 0)
