import type { Reward } from '../../core/models/loyalty/Reward'

/** Returns the route of a reward's page, with its parameters. */
export const getRewardScreenProps = (reward: Reward, categoryName = '') =>
  reward.isInformationOnly
    ? {
        route: 'RewardInformationOnlyDetailsScreen',
        params: { detailId: reward.extra_data?.deeplink_mobile },
      }
    : { route: 'RewardDetailScreen', params: { categoryName } }

export type RewardNavigation = Record<
  'push' | 'replace',
  (route: string, params?: object) => void
> & { isFocused: () => boolean }

export function navigateToReward(
  reward: Reward,
  navigation: RewardNavigation,
  isReplacing: boolean,
  categoryName?: string,
) {
  const { route, params } = getRewardScreenProps(reward, categoryName)
  if (isReplacing) navigation.replace(route, params)
  else navigation.push(route, params)
}
