import { API } from '../../foundation/http/API'
import { pathsBelow } from '../../foundation/http/encode'

const at = pathsBelow('/digital-game/api/v1')

export const DigitalGameService = {
  fetchDigitalGame: (id: number | string) => API.get({ url: at`digital-game/${id}` }),

  playForPoints: (id: number | string) => API.post({ url: at`points/${id}`, body: {} }),

  playForFun: (id: number | string) => API.post({ url: at`fun/${id}`, body: {} }),
}
