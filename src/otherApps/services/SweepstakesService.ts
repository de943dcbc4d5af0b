import { API } from '../../foundation/http/API'
import { createPathTag } from '../../foundation/http/encode'

type Id = number | string

const path = createPathTag('sweepstakes/api')
const gamesPath = createPathTag('interactive/api/game')

/** Arcade games that players pay for with points. */
export const SweepstakesService = {
  debitArcade: (denomination: number, gameId: Id) =>
    API.post({ url: path`v1/transaction/debit`, body: { denomination, gameId } }),

  debitArcadeV2: (denomination: number, rewardKey: string) =>
    API.post({ url: path`v2/transaction/debit`, body: { denomination, rewardKey } }),

  getArcadeGameData: (id: Id) => API.get({ url: gamesPath`play-arcade/${id}` }),

  getDenominations: (id: Id) => API.get({ url: path`v1/transaction/${id}/denominations` }),

  playForFun: (id: Id) => API.post({ url: path`v1/transaction/fun/${id}` }),
}
