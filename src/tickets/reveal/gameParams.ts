import type { DigitalRevealGame } from '../../ilottery/games/DigitalRevealGameWebviewScreen'
import type { RevealGame } from './findRevealGame'

/** What a ticket has without its small game, and what the game adds. */
type Earned = {
  basePoints: number
  baseEntries: number
  bonusPoints: number
  bonusEntries: number
  multiplier?: number | string
  drawNumber?: number | string
}

type GameParams = DigitalRevealGame & { gameNumber?: string }

/** What the game's screen has to know. */
export function gameParams(
  { themeHostName = '', face, gameConfig = {} }: RevealGame,
  { multiplier, drawNumber, ...sums }: Earned,
  ways: Pick<DigitalRevealGame, 'onGameCompleted' | 'hideExitButtons'>,
): GameParams {
  // The pages of this vendor know the rest themselves.
  if (gameConfig.vendor === 'SGI') {
    return { ...ways, gameFace: face, vendor: 'SGI', gameUrl: themeHostName }
  }

  const { skipTrim, gameNumber, actionType, ticketPrice } = gameConfig
  const gameUrl = gameConfig.gameUrl ?? ''
  return {
    ...ways,
    gameFace: face,
    vendor: 'KVT',
    gameUrl: skipTrim ? gameUrl : gameUrl.replace(/^\/+|\/+$/g, ''),
    gameNumber,
    gamePoints: face?.points,
    gameType: actionType,
    entries: face?.entries,
    multiplier,
    ticketPrice,
    drawNumber,
    gameConfig: { ...gameConfig, ...sums },
  }
}
