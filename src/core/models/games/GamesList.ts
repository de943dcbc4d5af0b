import { listOf } from '../listOf'
import type { Game } from './Game'

/** A page of games in the order that the back end chose. */
export class GamesList extends Array<Game> {
  getDateStartSorted(): GamesList {
    return this
  }

  get isFeatured(): Game | undefined {
    return this[0]
  }

  get topList(): GamesList {
    return listOf(GamesList, this.slice(1))
  }
}
