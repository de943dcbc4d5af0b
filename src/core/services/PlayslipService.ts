import { API } from '../../foundation/http/API'
import type { ApiRejection } from '../../foundation/http/BaseAPI'
import { encodeValue } from '../../foundation/http/encode'

type Playslip = { playSlipId?: number | string } & Record<string, unknown>

const base = '/digitalplayslip/api/v1'

/** The failure is an answer like any other: callers tell it by its `message` and `payload`. */
const orRejection = (reply: Promise<unknown>) => reply.catch((rejection: ApiRejection) => rejection)

export const PlayslipService = {
  savePlaySlip: (playslip: Playslip) =>
    API.post({ url: `${base}/digital-playslip`, body: playslip }),

  updatePlaySlip: (playslip: Playslip & { playSlipId: number | string }) =>
    API.put({
      url: `${base}/digital-playslip/${encodeValue(playslip.playSlipId)}`,
      body: playslip,
    }),

  fetchPlayslipGamesList: () => orRejection(API.get({ url: `${base}/games/upcoming/draws` })),

  fetchGames: () => orRejection(API.get({ url: `${base}/games` })),

  fetchGame: (id: number | string) =>
    orRejection(API.get({ url: `${base}/games/${encodeValue(id)}` })),

  fetchSavedPlayslipsList: (size: number) =>
    orRejection(API.get({ url: `${base}/digital-playslip?page=0&size=${size}` })),

  deletePlayslip: (id: number | string) =>
    orRejection(API.delete({ url: `${base}/digital-playslip/${encodeValue(id)}` })),
}
