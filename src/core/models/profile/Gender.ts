export const Gender = {
  MALE: 'MALE',
  FEMALE: 'FEMALE',
  NEUTRAL: 'NEUTRAL',
} as const

export type Gender = (typeof Gender)[keyof typeof Gender]
