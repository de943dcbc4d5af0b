import { createList } from '../createList'
import type { Game } from './Game'

/** A page of games, sorted by the back end. */
export class GamesList extends Array<Game> {
  /** Despite its name, keeps the order. */
  getDateStartSorted(): GamesList {
    return this
  }

  /** The game to feature, if any. */
  get isFeatured(): Game | undefined {
    return this[0]
  }

  /** All games but the one to feature. */
  get topList(): GamesList {
    return createList(GamesList, this.slice(1))
  }
}
