import type { TicketSubmissionPrizeDTOList } from '../../core/models/tickets/TicketSubmissionPrizeDTOList'
import type { DigitalRevealGame } from '../../ilottery/games/DigitalRevealGameWebviewScreen'
import { sumAmounts, type RevealGame } from './findRevealGame'

/** What the game's screen has to know to reveal the prizes of a ticket. */
export function toGameParams(
  prizes: TicketSubmissionPrizeDTOList,
  { themeHostName = '', face, gameConfig = {} }: RevealGame,
  onGameCompleted: (isCompleted: boolean) => void,
): DigitalRevealGame & { gameNumber?: string } {
  const ofBoth = { gameFace: face, onGameCompleted, hideExitButtons: true }
  // This vendor's pages know the rest themselves.
  if (gameConfig.vendor === 'SGI') return { ...ofBoth, vendor: 'SGI', gameUrl: themeHostName }

  const entries = prizes.getEntries()
  const revealed = prizes.getEntries(true)
  const { gameUrl = '', skipTrim, gameNumber, actionType, ticketPrice } = gameConfig
  return {
    ...ofBoth,
    vendor: 'KVT',
    gameUrl: skipTrim ? gameUrl : gameUrl.replace(/^\/+|\/+$/g, ''),
    gameNumber,
    gamePoints: face?.points,
    gameType: actionType,
    entries: face?.entries,
    multiplier: entries[0] ? entries[0].prizeLevelBreakdown?.baseMultiplier : '',
    ticketPrice,
    drawNumber: revealed[0]?.draw?.drawNumber,
    gameConfig: {
      ...gameConfig,
      baseEntries: sumAmounts(entries),
      basePoints: prizes.getPoints(),
      bonusPoints: prizes.getPoints(true),
      bonusEntries: sumAmounts(revealed),
    },
  }
}
