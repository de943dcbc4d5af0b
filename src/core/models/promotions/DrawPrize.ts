export type DrawPrize = {
  id: number
  drawId: number
  summary?: string
  /** How many times a drawing awards the prize. */
  totalWinners?: number
  /** HTML; only some of the requests bring it. */
  content?: string
  value?: number
  ceiling?: number
  /** Spelt as the server spells it. */
  multipler?: number
  constant?: number
}
