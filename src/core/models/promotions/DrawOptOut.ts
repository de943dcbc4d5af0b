/** Whether the player stays out of a drawing. */
export type DrawOptOut = { drawId: number; optOut: boolean }

/** Whether a single prize of a ticket stays out; the drawing is 0 when the prize has none. */
export type PrizeOptOut = DrawOptOut & { prizeId?: number }
