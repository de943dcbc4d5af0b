import type { HistoryReward } from '../core/models/history/HistoryReward'

export const getRewardTitle = ({ extra_data, reward_title }: HistoryReward) =>
  extra_data?.display_name || reward_title
