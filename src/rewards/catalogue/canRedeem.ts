import type { RewardDetails } from './describeReward'

type Details = Pick<
  RewardDetails,
  'availabilityEndDate' | 'remainingNumber' | 'userPoints' | 'rewardPoints'
>

/** Whether there is any use in asking for the reward. Without a balance the platform has to decide. */
export function canRedeem(
  { availabilityEndDate, remainingNumber = 0, userPoints, rewardPoints }: Details,
  isLoggedIn: boolean,
) {
  const isOver = Boolean(availabilityEndDate) && availabilityEndDate! * 1000 <= Date.now()
  return !isOver && remainingNumber > 0 && (!isLoggedIn || (userPoints ?? Infinity) >= rewardPoints)
}
