export const AttributeType = {
  GROUP: 'GROUP',
  PREASSIGNED_ENTRY: 'PREASSIGNED_ENTRY',
  PREASSIGNED_LOYALTY_POINTS: 'PREASSIGNED_LOYALTY_POINTS',
} as const
export type AttributeType = (typeof AttributeType)[keyof typeof AttributeType]
