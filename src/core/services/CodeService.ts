import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'

const base = '/code/api/v1'

export const CodeService = {
  getDetails: (key: string) =>
    API.get<{ remaining: number }>({ url: `${base}/redemption/${encodeValue(key)}` }),

  redeem: (key: string) =>
    API.post<{ code: string; digital_download?: string | null }>({
      url: `${base}/redeem`,
      body: { key },
    }),
}
