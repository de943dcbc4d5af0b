/** The systems that issue tokens. Elsewhere, "the vendor" is only the iLottery vendor. */
export const Vendors = {
  LOTTERY: 'lottery',
  MORVIK: 'morvik',
  NEO: 'neo',
} as const

export type Vendors = (typeof Vendors)[keyof typeof Vendors]
