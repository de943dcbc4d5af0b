import { API } from '../../foundation/http/API'
import { createPathTag } from '../../foundation/http/encode'

const path = createPathTag('/frequency/api/v1')

export const FrequencyService = {
  getGlobalFrequency: (id: number | string) => API.get({ url: path`cap/global/${id}` }),
}
