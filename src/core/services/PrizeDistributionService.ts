import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'

const prizes = 'prize-distribution/api/v1/prizes'

export const PrizeDistributionService = {
  getPrizeByRef: (key: string) => API.get({ url: `${prizes}/reference-key/${encodeValue(key)}` }),

  getPrizeByExtraData: (value: string) =>
    API.get({ url: `${prizes}/extra-data/${encodeValue(value)}` }),
}
