/** The settings of a small game that is played on a web page. */
export type InteractiveGame = {
  id: number
  /** Whether the game earns no points. */
  isForFun?: boolean
  /** Who gets the points. */
  player?: string
  message?: string
  face?: unknown
  gameConfig?: unknown
  prizes?: { amount: number; extraData?: string }[]
}
