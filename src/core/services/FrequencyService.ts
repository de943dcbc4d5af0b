import { API } from '../../foundation/http/API'
import { pathsBelow } from '../../foundation/http/encode'

const at = pathsBelow('/frequency/api/v1')

export const FrequencyService = {
  getGlobalFrequency: (id: number | string) => API.get({ url: at`cap/global/${id}` }),
}
