import { convertToGameConfig, convertToGameFace } from '../../core/models/games/convertToGameConfig'
import { PrizeType } from '../../core/models/tickets/PrizeType'
import type {
  DigitalRevealToken,
  TicketSubmissionPrizeDTO as Prize,
} from '../../core/models/tickets/TicketSubmissionPrizeDTO'
import { orLogged } from './orLogged'

/** The settings of a small game, as far as the app heeds them. */
export type RevealGameConfig = {
  vendor?: string
  gameUrl?: string | null
  /** The address keeps its slashes. */
  skipTrim?: boolean
  gameNumber?: string
  gameName?: string
  promotionName?: string
  actionType?: string
  ticketPrice?: number
  /** The game reveals entries and multiplies none. */
  isOnlyEntries?: boolean
  /** The summary counts base and bonus entries for each drawing. */
  showDetailSummary?: boolean
  gameConfig?: { hideExitButtons?: boolean }
  /** The ticket's price counts as its base entries. */
  isBaseEqualTicketPrice?: boolean
  /** The player's total holds the bonus points already. */
  isBonusAdded?: boolean
  bonusText?: string
}

export type RevealGame = Pick<DigitalRevealToken, 'key' | 'themeHostName'> & {
  face?: { points?: number; entries?: number }
  gameConfig?: RevealGameConfig
}

type Token = Pick<DigitalRevealToken, 'key'> & Partial<DigitalRevealToken>

const known = new WeakMap<Token, RevealGame>()

/** The small game of a ticket: one reveals all its prizes. */
export function findRevealGame(prizes?: readonly Prize[]): RevealGame | undefined {
  const token = prizes?.find((prize) => prize.token)?.token
  return token && readRevealGame(token)
}

export function readRevealGame(token: Token): RevealGame {
  const game = known.get(token) ?? {
    key: token.key,
    themeHostName: token.themeHostName,
    face: orLogged(() => convertToGameFace(token.face)),
    gameConfig: orLogged(() => convertToGameConfig(token.gameConfig)),
  }
  known.set(token, game)
  return game
}

/** Whether the game reveals points too. */
export const hasBonusPoints = (prizes: readonly Prize[] = []) =>
  prizes.some(({ prizeType, token }) => prizeType === PrizeType.LOYALTY_POINTS && token)

export const sumAmounts = (prizes: readonly Prize[]) =>
  prizes.reduce((sum, { amount = 0 }) => sum + amount, 0)
