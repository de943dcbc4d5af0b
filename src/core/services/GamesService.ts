import { API } from '../../foundation/http/API'
import { pathsBelow } from '../../foundation/http/encode'
import type { InteractiveGame } from '../models/games/InteractiveGame'
import { drawResults } from './drawResults'
import { gamesCatalogue } from './gamesCatalogue'
import { ticketEntries } from './ticketEntries'

const at = pathsBelow('game/api/interactive')

/** All that the app asks of the game back end. */
export const GamesService = {
  ...gamesCatalogue,
  ...ticketEntries,
  ...drawResults,

  getGameConfig: (gameNumber: number | string) =>
    API.get<InteractiveGame>({ url: at`${gameNumber}` }),

  /** Tells that an interactive game was played. */
  updateGame: (id: number | string) => API.put({ url: at`${id}` }),
}
