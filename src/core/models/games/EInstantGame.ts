/** A digital instant game as the catalogue sends it. */
export type EInstantGame = {
  id: number
  /** The game's number at the iLottery vendor. */
  gameId: number | string
  gameName: string
  description?: string
  topPrize?: number
  minPrice?: number
  maxPrice?: number
  odds?: number | string
  oddsTopPrize?: number | string
  startDate?: string
  endDate?: string
  hideApp?: boolean
  featureApp?: boolean
  newApp?: boolean
  popular?: boolean
  hotApp?: boolean
  gameMobileImage?: string
  gamePlayStyles?: unknown[]
  themes?: unknown[]
  /** Lower comes first. */
  gameOrder: number
  /** The series of progressive jackpots that the game feeds. */
  pjpId?: number
  pjpAmount?: number
}

/** A game that the vendor offers too, with what the vendor knows about it. */
export type PlayableEInstant = EInstantGame & {
  /** The stakes from the lowest to the highest. */
  betDenominations?: number[]
  /** Letters: "M" for money, "D" for demo. */
  enabledPlayModes?: string
  gameConfig?: unknown
  topPrize: number
  /** What is left of the player's free games. */
  remainingFreeGameCounter?: number
  bonusType?: unknown
  totalFreeGamesGranted?: number
  /** The last win of the game's jackpot. */
  winAmount?: number | null
  /** Empty without a jackpot. */
  pjpName: string
  pjpId: number
  pjpBalanceCurrent?: string | null
}
