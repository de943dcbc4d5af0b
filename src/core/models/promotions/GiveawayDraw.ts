/** A drawing in the list of its promotion, with the player's entries. */
export type GiveawayDraw = {
  id: number
  name: string
  shortName?: string
  /** The entry period. */
  drawStart?: string
  drawEnd?: string
  /** When the drawing is held. */
  draw?: string
  winnerAnnouncementDate?: string
  entries?: number
}
