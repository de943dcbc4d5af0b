import { API } from '../../foundation/http/API'
import { createPathTag } from '../../foundation/http/encode'

const path = createPathTag('/code/api/v1')

export const CodeService = {
  getDetails: (key: string) => API.get<{ remaining: number }>({ url: path`redemption/${key}` }),

  redeem: (key: string) =>
    API.post<{ code: string; digital_download?: string | null }>({
      url: path`redeem`,
      body: { key },
    }),
}
