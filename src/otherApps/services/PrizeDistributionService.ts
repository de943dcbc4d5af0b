import { API } from '../../foundation/http/API'
import { createPathTag } from '../../foundation/http/encode'

const path = createPathTag('prize-distribution/api/v1/prizes')

export const PrizeDistributionService = {
  getPrizeByRef: (key: string) => API.get({ url: path`reference-key/${key}` }),

  getPrizeByExtraData: (value: string) => API.get({ url: path`extra-data/${value}` }),
}
