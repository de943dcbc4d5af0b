import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'
import { orRejection } from '../../foundation/http/orRejection'

type Playslip = { playSlipId?: number | string } & Record<string, unknown>

const base = '/digitalplayslip/api/v1'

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
