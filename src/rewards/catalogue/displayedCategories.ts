import type { RewardCategory } from '../../core/models/loyalty/RewardCategory'
import type { RewardList } from '../../core/models/loyalty/RewardList'

/** Categories that not every player sees, each with its feature. */
const featureOf: Partial<Record<string, string>> = { Tokens: 'SWEEPSTAKES_V1' }

export const filterCategoriesByFeatureFlags = (
  categories: readonly RewardCategory[],
  authorizedFlags: readonly string[],
) =>
  categories.filter(({ name }) => {
    const feature = featureOf[name]
    return !feature || authorizedFlags.includes(feature)
  })

/** Tokens come last, and once. */
export function orderCategories(categories: readonly RewardCategory[]) {
  const isTokens = ({ name }: RewardCategory) => name === 'Tokens'
  const tokens = categories.filter(isTokens).slice(0, 1)
  return [...categories.filter((one) => !isTokens(one)), ...tokens]
}

/** The categories that have something for this player. */
export const displayedCategories = (
  categories: readonly RewardCategory[],
  rewards: RewardList,
  authorizedFlags: readonly string[],
) =>
  orderCategories(
    filterCategoriesByFeatureFlags(rewards.filterCategories(categories), authorizedFlags),
  )
