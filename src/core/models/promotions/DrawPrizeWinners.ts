/** A prize of a drawing with its winners. An unknown name or location is sent as "pending". */
export type DrawPrizeWinners = {
  id: number
  summary?: string
  winners?: { name?: string; location?: string }[]
}
