/** Whether the player stays out of a drawing. */
export type DrawOptOut = { drawId: number; optOut: boolean }

/** What is known of his choice: without `optOut` he has made none, and the drawing's own rule holds. */
export type DrawChoice = { drawId: number; optOut?: boolean }

/** Whether a single prize of a ticket stays out; the drawing is 0 when the prize has none. */
export type PrizeOptOut = DrawOptOut & { prizeId?: number }
