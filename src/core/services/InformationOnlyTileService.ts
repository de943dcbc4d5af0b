import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'

export const InformationOnlyTileService = {
  GetAllInformationOnlyTiles: () => API.get({ url: '/content/api/v1/information' }),

  GetAllInformationOnlyTileDetail: (id: number | string) =>
    API.get({ url: `/content/api/v1/information/${encodeValue(id)}` }),
}
