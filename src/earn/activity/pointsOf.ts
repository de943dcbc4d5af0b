import type { Activity } from '../../core/models/loyalty/Activity'

/** What a completion earns, with the best campaign. */
export const pointsOf = ({ totalBonusPoints, num_points }: Activity) =>
  totalBonusPoints > 0 ? totalBonusPoints : num_points
