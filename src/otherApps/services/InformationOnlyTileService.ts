import { API } from '../../foundation/http/API'
import { createPathTag } from '../../foundation/http/encode'

const path = createPathTag('/content/api/v1')

export const InformationOnlyTileService = {
  GetAllInformationOnlyTiles: () => API.get({ url: path`information` }),

  GetAllInformationOnlyTileDetail: (id: number | string) =>
    API.get({ url: path`information/${id}` }),
}
