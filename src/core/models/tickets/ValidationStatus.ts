export const ValidationStatus = {
  ACCEPTED: 'ACCEPTED',
  REJECTED: 'REJECTED',
} as const
export type ValidationStatus = (typeof ValidationStatus)[keyof typeof ValidationStatus]
