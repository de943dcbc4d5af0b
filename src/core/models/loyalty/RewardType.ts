/** What the player gets for a reward. */
export const RewardType = {
  CODE: 'CODE',
  COUPON: 'COUPON',
  DRAW: 'DRAW',
  EXTERNAL: 'EXTERNAL',
  SWEEPSTAKES: 'SWEEPSTAKES',
  GAMEPLAY: 'GAMEPLAY',
  STANDARD: 'STANDARD',
} as const

export type RewardType = (typeof RewardType)[keyof typeof RewardType]
