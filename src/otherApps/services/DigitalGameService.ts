import { API } from '../../foundation/http/API'
import { createPathTag } from '../../foundation/http/encode'

const path = createPathTag('/digital-game/api/v1')

export const DigitalGameService = {
  fetchDigitalGame: (id: number | string) => API.get({ url: path`digital-game/${id}` }),

  playForPoints: (id: number | string) => API.post({ url: path`points/${id}`, body: {} }),

  playForFun: (id: number | string) => API.post({ url: path`fun/${id}`, body: {} }),
}
