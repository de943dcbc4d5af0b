export const DrawType = {
  PROMOTIONAL: 'Promotional',
  TOP_PRIZE: 'Top Prize',
  RECURRING: 'Recurring',
  OTHER: 'Other',
} as const

export type DrawType = (typeof DrawType)[keyof typeof DrawType]
