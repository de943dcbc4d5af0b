import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'

type Id = number | string

/** Arcade games that players pay with points. */
export const SweepstakesService = {
  debitArcade: (denomination: number, gameId: Id) =>
    API.post({ url: 'sweepstakes/api/v1/transaction/debit', body: { denomination, gameId } }),

  debitArcadeV2: (denomination: number, rewardKey: string) =>
    API.post({ url: 'sweepstakes/api/v2/transaction/debit', body: { denomination, rewardKey } }),

  getArcadeGameData: (id: Id) =>
    API.get({ url: `interactive/api/game/play-arcade/${encodeValue(id)}` }),

  getDenominations: (id: Id) =>
    API.get({ url: `sweepstakes/api/v1/transaction/${encodeValue(id)}/denominations` }),

  playForFun: (id: Id) =>
    API.post({ url: `sweepstakes/api/v1/transaction/fun/${encodeValue(id)}` }),
}
