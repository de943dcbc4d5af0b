import { API } from '../../foundation/http/API'
import { pathsBelow } from '../../foundation/http/encode'
import { readNumber, readRecord, readRecords } from '../models/readAnswer'

/** How far the player is with the family of games that earns a Super Bonus. */
export type SuperBonusProgress = {
  /** Tickets still to enter. */
  remainingEntries?: number
  totalEntries?: number
  games?: { gameId: string; currentEntries?: number }[]
}

const at = pathsBelow('superbonus/api/v2/super-bonus')

export const SuperBonusService = {
  fetchPromotionData: async (
    drawIds: readonly (number | string)[],
  ): Promise<SuperBonusProgress> => {
    if (!drawIds.length) return {}
    const answer = await API.get<SuperBonusProgress>({ url: at`draws`, query: { ids: drawIds } })
    const { games, remainingEntries, ...others } = readRecord(answer) ?? {}
    return {
      ...others,
      games: readRecords(games),
      remainingEntries: readNumber(remainingEntries),
    }
  },

  fetchSuperBonus: (key: string) =>
    API.get({ url: at`eligibleGames`, query: { superBonusKey: key } }),
}
