import type { DrawnNumber, DrawResult } from './DrawResult'

/** One keno drawing, and what it pays when it was asked about a ticket. */
export type KenoResult = {
  jackpotResult: Omit<DrawResult, 'gameId' | 'resultData'> | null
  resultData: DrawnNumber[]
  payout?: { value: number }
  /** The regular numbers in the order they were drawn. */
  gameNumbers: number[]
  /** The drawing that was asked for. */
  currentDraw?: number
}
