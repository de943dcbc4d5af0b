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
    // The phones' engine makes a plain array of a sliced list.
    const games = new GamesList()
    games.push(...this.slice(1))
    return games
  }
}
