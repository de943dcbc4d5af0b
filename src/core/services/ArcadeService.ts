import { coreConfig } from '../../foundation/config/coreConfig'
import { API } from '../../foundation/http/API'
import { Game, type GameRecord } from '../models/games/Game'

export const ArcadeService = {
  async getArcadeGames(sort?: string) {
    const { arcadeGameType = '' } = coreConfig.internalConfig
    const sortQuery = sort ? `sort=${sort}` : ''
    const { content } = await API.get<{ content: GameRecord[] }>({
      url: `game/api/published-games?gameTypeId.in=${arcadeGameType}&${sortQuery}`,
    })
    return { parsedGames: Game.JsonToGames(content) }
  },
}
