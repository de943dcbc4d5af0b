import { API } from '../../foundation/http/API'
import { pathsBelow } from '../../foundation/http/encode'

const at = pathsBelow('prize-distribution/api/v1/prizes')

export const PrizeDistributionService = {
  getPrizeByRef: (key: string) => API.get({ url: at`reference-key/${key}` }),

  getPrizeByExtraData: (value: string) => API.get({ url: at`extra-data/${value}` }),
}
