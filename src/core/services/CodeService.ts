import { API } from '../../foundation/http/API'
import { pathsBelow } from '../../foundation/http/encode'

const at = pathsBelow('/code/api/v1')

export const CodeService = {
  getDetails: (key: string) => API.get<{ remaining: number }>({ url: at`redemption/${key}` }),

  redeem: (key: string) =>
    API.post<{ code: string; digital_download?: string | null }>({
      url: at`redeem`,
      body: { key },
    }),
}
