import type { InteractiveGame } from '../../core/models/games/InteractiveGame'
import type { Activity } from '../../core/models/loyalty/Activity'
import { getSpinResultsFromExtraData } from '../../ilottery/games/getSpinResultsFromExtraData'
import type { PlayForPointsGame } from '../../ilottery/games/playForPointsGame'

export type GameType = NonNullable<PlayForPointsGame['gameType']>

/** Returns the parameters of a game's page. The activity's URL takes precedence over the game's. */
export function getGamePageParams(activity: Activity, game: InteractiveGame, gameType: GameType) {
  const { id, gameNumber, gameUrl, title } = activity
  const prize = game.prizes?.[0]
  const { gameUrl: defaultUrl = '' } = (game.gameConfig ?? {}) as { gameUrl?: string }
  return {
    activityId: id,
    gameNumber,
    gameUrl: gameUrl || defaultUrl,
    gamePoints: prize?.amount,
    gameMessage: game.message,
    gameType,
    spinResults: getSpinResultsFromExtraData(prize?.extraData),
    title,
    gameFace: game.face,
    gameConfig: game.gameConfig,
  }
}
