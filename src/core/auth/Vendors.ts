/** The vendors whose tokens the app keeps. */
export const Vendors = {
  LOTTERY: 'lottery',
  MORVIK: 'morvik',
  NEO: 'neo',
} as const

export type Vendors = (typeof Vendors)[keyof typeof Vendors]
