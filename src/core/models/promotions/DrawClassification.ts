export const DrawClassification = {
  SWEEPSTAKES: 'SWEEPSTAKES',
  SECOND_CHANCE: 'SECOND_CHANCE',
  OTHER: 'OTHER',
} as const

export type DrawClassification = (typeof DrawClassification)[keyof typeof DrawClassification]
