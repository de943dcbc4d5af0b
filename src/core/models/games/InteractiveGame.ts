/** The settings of a small game that is played on a web page. */
export type InteractiveGame = {
  id: number
  /** Whether the game earns no points. */
  isForFun?: boolean
  message?: string
  face?: unknown
  gameConfig?: unknown
  prizes?: { amount: number; extraData?: string }[]
}
