/** One prize of a drawing with those who won it; "pending" stands for what isn't known yet. */
export type DrawPrizeWinners = {
  id: number
  summary?: string
  winners?: { name?: string; location?: string }[]
}
