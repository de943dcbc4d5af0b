export const InstantGameName = {
  BRANTLE: 'BRANTLE',
  KELVANE: 'KELVANE',
  ZANDOR: 'ZANDOR',
  TREVIN: 'TREVIN',
  QUARVIN: 'QUARVIN',
  OSTREL: 'OSTREL',
  KENO: 'KENO',
  UNKNOWN: 'UNKNOWN',
} as const
export type InstantGameName = (typeof InstantGameName)[keyof typeof InstantGameName]
