/** A game of the iLottery vendor. */
export type VendorGame = {
  GameId: number | string
  GameName: string
  EnabledPlayModes?: string
  BetDenominations?: number[]
  GameConfig?: unknown
  MaxPrize?: number
  /** Jackpots of the game; only the first counts. */
  ProgressiveJackpots?: number[]
}

/** Free games that the player has been given. */
export type VendorBonus = {
  GameId: number | string
  RemainingFreeGameCounter?: number
  BonusType?: unknown
  TotalFreeGamesGranted?: number
}

export type VendorJackpot = {
  GlobalIdentifier: number
  PJPID: string
  /** "12345.67" */
  PJPBalanceCurrent?: string
  LastWin?: { WinAmount?: number }
}

/** The name of a series of jackpots, as the lottery's own back end has it. */
export type JackpotSeries = { GlobalIdentifier: number; SeriesName: string }

export type InstantWinJackpot = { veskPjpId: number; amount?: number }
