import type { TokenHistory } from '../../core/models/history/TokenHistory'
import { PrizeType } from '../../core/models/tickets/PrizeType'
import { readRevealGame, type RevealGame } from '../../tickets/reveal/findRevealGame'
import { gameParams } from '../../tickets/reveal/gameParams'

/** The game of a ticket, as long as the player can open it. */
export function playableGame({ playable, token }: TokenHistory): RevealGame | undefined {
  if (!playable || !token?.key) return undefined
  const game = readRevealGame(token)
  return game.face && game.gameConfig ? game : undefined
}

/** The number of the ticket that has earned the game. */
export function ticketNumber({ ticketEntry }: TokenHistory): string {
  const { gameNumber, bookNumber, ticketNumber: number, validationCode } = ticketEntry ?? {}
  const parts = [gameNumber, bookNumber, number, validationCode]
  return parts.every(Boolean) ? parts.join('') : (ticketEntry?.entryCode ?? '')
}

/** What the game's screen has to know. `address` is the one that the start has answered. */
export function pendingGameParams(
  game: RevealGame,
  { ticketEntry }: TokenHistory,
  address: unknown,
  onGameCompleted: (isCompleted: boolean) => void,
) {
  const prizes = ticketEntry?.prizes ?? []
  const ofType = (type: PrizeType, isRevealed: boolean) =>
    prizes.filter(
      ({ prizeType, digitalRevealToken }) =>
        prizeType === type && Boolean(digitalRevealToken) === isRevealed,
    )
  const sum = (type: PrizeType, isRevealed: boolean) =>
    ofType(type, isRevealed).reduce((total, { amount }) => total + (Number(amount) || 0), 0)
  const [bonusEntry] = ofType(PrizeType.ENTRY, true)

  return gameParams(
    { ...game, themeHostName: typeof address === 'string' ? address : '' },
    {
      basePoints: sum(PrizeType.LOYALTY_POINTS, false),
      baseEntries: sum(PrizeType.ENTRY, false),
      bonusPoints: sum(PrizeType.LOYALTY_POINTS, true),
      bonusEntries: sum(PrizeType.ENTRY, true),
      multiplier: bonusEntry ? bonusEntry.baseMultiplier : '',
      drawNumber: bonusEntry?.drawNumber,
    },
    { onGameCompleted, hideExitButtons: game.gameConfig?.gameConfig?.hideExitButtons ?? true },
  )
}
