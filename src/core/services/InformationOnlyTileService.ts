import { API } from '../../foundation/http/API'
import { pathsBelow } from '../../foundation/http/encode'

const at = pathsBelow('/content/api/v1')

export const InformationOnlyTileService = {
  GetAllInformationOnlyTiles: () => API.get({ url: at`information` }),

  GetAllInformationOnlyTileDetail: (id: number | string) => API.get({ url: at`information/${id}` }),
}
