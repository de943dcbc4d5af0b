import type { IJackpotGameResultDataType } from './IJackpotGameResultDataType'
import type { IJackpotStatus } from './IJackpotStatus'

type Names<Enumeration> = Exclude<keyof Enumeration, number>

export type DrawnNumber = {
  order: number
  type: Names<typeof IJackpotGameResultDataType>
  /** The number as text: "07". */
  data: string
}

/** One drawing of a draw game, held or still to come. */
export type DrawResult = {
  gameId: number
  /** The drawing's number. */
  externalId: number
  jackpotStatus: Names<typeof IJackpotStatus>
  drawDate: string
  annuityAmount?: number
  cashAmount?: number
  multiplier?: number
  resultData?: DrawnNumber[]
}
