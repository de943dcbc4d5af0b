import { API } from '../../foundation/http/API'
import { pathsBelow } from '../../foundation/http/encode'
import { orRejection } from '../../foundation/http/orRejection'

type Playslip = { playSlipId?: number | string } & Record<string, unknown>

const at = pathsBelow('/digitalplayslip/api/v1')

export const PlayslipService = {
  savePlaySlip: (playslip: Playslip) => API.post({ url: at`digital-playslip`, body: playslip }),

  updatePlaySlip: (playslip: Playslip & { playSlipId: number | string }) =>
    API.put({ url: at`digital-playslip/${playslip.playSlipId}`, body: playslip }),

  fetchPlayslipGamesList: () => orRejection(API.get({ url: at`games/upcoming/draws` })),

  fetchGames: () => orRejection(API.get({ url: at`games` })),

  fetchGame: (id: number | string) => orRejection(API.get({ url: at`games/${id}` })),

  fetchSavedPlayslipsList: (size: number) =>
    orRejection(API.get({ url: at`digital-playslip`, query: { page: 0, size } })),

  deletePlayslip: (id: number | string) =>
    orRejection(API.delete({ url: at`digital-playslip/${id}` })),
}
