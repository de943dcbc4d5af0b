import type { InteractiveGame } from '../../core/models/games/InteractiveGame'
import { getSpinResultsFromExtraData } from './getSpinResultsFromExtraData'

/** How an earn activity opens a small game. */
export type PlayForPointsGame = {
  activityId?: number
  gameNumber?: string
  gameUrl?: string
  gamePoints?: number
  gameMessage?: string
  gameType?: 'prize' | 'fun'
  spinResults?: string
  gameFace?: unknown
  gameConfig?: unknown
  // Only a quick draw has these fields.
  quickDrawGameId?: number | string
  drawId?: unknown
  winningNumber?: unknown
  winningPrize?: unknown
  availableDraws?: unknown
  drawResult?: unknown
}

/** The look and the settings, as the back end sent them. */
function dress(gameFace: unknown, gameConfig: unknown) {
  const { hideExitButtons = true } = (gameConfig ?? {}) as { hideExitButtons?: unknown }
  return { gameFace, gameConfig, hideExitButtons, noPaddingTop: true }
}

/** What the page needs for the game that the activity has opened. */
export const configOf = (game: PlayForPointsGame) => ({
  ...dress(game.gameFace, game.gameConfig),
  points: game.gamePoints,
  message: game.gameMessage || '',
  spinResults: game.spinResults ?? null,
  type: game.gameType || '',
  drawId: game.drawId ?? null,
  winningNumber: game.winningNumber ?? null,
  winningPrize: game.winningPrize ?? null,
  availableDraws: game.availableDraws ?? null,
  gameId: game.quickDrawGameId ?? null,
  drawResult: game.drawResult,
})

/** What the page needs for another game, which is just for fun. */
export function configOfNext({ prizes, message, face, gameConfig }: InteractiveGame) {
  const prize = prizes?.[0]
  return {
    ...dress(face, gameConfig),
    points: prize?.amount ?? 0,
    message,
    spinResults: getSpinResultsFromExtraData(prize?.extraData),
    type: 'fun',
  }
}
