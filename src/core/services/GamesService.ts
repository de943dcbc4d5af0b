import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'
import type { InteractiveGame } from '../models/games/InteractiveGame'
import { drawResults } from './drawResults'
import { gamesCatalogue } from './gamesCatalogue'
import { ticketEntries } from './ticketEntries'

const interactiveUrl = (gameNumber: number | string) =>
  `game/api/interactive/${encodeValue(gameNumber)}`

/** All that the app asks of the game back end. */
export const GamesService = {
  ...gamesCatalogue,
  ...ticketEntries,
  ...drawResults,

  getGameConfig: (gameNumber: number | string) =>
    API.get<InteractiveGame>({ url: interactiveUrl(gameNumber) }),

  /** Tells that an interactive game was played. */
  updateGame: (id: number | string) => API.put({ url: interactiveUrl(id) }),
}
