import { API } from '../../foundation/http/API'
import { createPathTag } from '../../foundation/http/encode'
import { returnRejection } from '../../foundation/http/returnRejection'

type Playslip = { playSlipId?: number | string } & Record<string, unknown>

const path = createPathTag('/digitalplayslip/api/v1')

export const PlayslipService = {
  savePlaySlip: (playslip: Playslip) => API.post({ url: path`digital-playslip`, body: playslip }),

  updatePlaySlip: (playslip: Playslip & { playSlipId: number | string }) =>
    API.put({ url: path`digital-playslip/${playslip.playSlipId}`, body: playslip }),

  fetchPlayslipGamesList: () => returnRejection(API.get({ url: path`games/upcoming/draws` })),

  fetchGames: () => returnRejection(API.get({ url: path`games` })),

  fetchGame: (id: number | string) => returnRejection(API.get({ url: path`games/${id}` })),

  fetchSavedPlayslipsList: (size: number) =>
    returnRejection(API.get({ url: path`digital-playslip`, query: { page: 0, size } })),

  deletePlayslip: (id: number | string) =>
    returnRejection(API.delete({ url: path`digital-playslip/${id}` })),
}
