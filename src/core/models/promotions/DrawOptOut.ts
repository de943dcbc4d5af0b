/** Whether the player stays out of a drawing. */
export type DrawOptOut = { drawId: number; optOut: boolean }

/** The same for a single prize of a ticket; the drawing is 0 when the prize has none. */
export type PrizeOptOut = DrawOptOut & { prizeId?: number }
