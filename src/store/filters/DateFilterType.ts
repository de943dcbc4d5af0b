/** The periods that the history shows, and where games are in their sale. */
export const DateFilterType = {
  CUSTOM: 'custom',
  MONTH: '1-month',
  MONTH_x_3: '3-month',
  MONTH_x_6: '6-month',
  YEAR: '1-year',

  NEW: 'new',
  ENDED: 'ended',
  ACTIVE: 'active',
  ENDING_SOON: 'endingSoon',
  UPCOMING: 'upcoming',
  EXPIRED: 'expired',
} as const
export type DateFilterType = (typeof DateFilterType)[keyof typeof DateFilterType]
