import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'

const base = '/digital-game/api/v1'

export const DigitalGameService = {
  fetchDigitalGame: (id: number | string) =>
    API.get({ url: `${base}/digital-game/${encodeValue(id)}` }),

  playForPoints: (id: number | string) =>
    API.post({ url: `${base}/points/${encodeValue(id)}`, body: {} }),

  playForFun: (id: number | string) =>
    API.post({ url: `${base}/fun/${encodeValue(id)}`, body: {} }),
}
