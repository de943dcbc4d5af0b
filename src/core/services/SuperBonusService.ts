import { API } from '../../foundation/http/API'
import { pathsBelow } from '../../foundation/http/encode'

/** How far the player is with the family of games that earns a Super Bonus. */
export type SuperBonusProgress = {
  /** Tickets still to enter. */
  remainingEntries?: number
  totalEntries?: number
  games?: { gameId: string; currentEntries?: number }[]
}

const at = pathsBelow('superbonus/api/v2/super-bonus')

export const SuperBonusService = {
  fetchPromotionData: async (drawIds: readonly (number | string)[]): Promise<SuperBonusProgress> =>
    drawIds.length ? API.get<SuperBonusProgress>({ url: at`draws`, query: { ids: drawIds } }) : {},

  fetchSuperBonus: (key: string) =>
    API.get({ url: at`eligibleGames`, query: { superBonusKey: key } }),
}
