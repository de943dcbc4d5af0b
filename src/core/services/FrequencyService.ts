import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'

export const FrequencyService = {
  getGlobalFrequency: (id: number | string) =>
    API.get({ url: `/frequency/api/v1/cap/global/${encodeValue(id)}` }),
}
