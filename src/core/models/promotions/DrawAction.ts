/** A player's choice for a drawing that asks for confirmation. */
export const DrawAction = {
  OPT_IN: 'OPT_IN',
  OPT_OUT: 'OPT_OUT',
} as const

export type DrawAction = (typeof DrawAction)[keyof typeof DrawAction]
