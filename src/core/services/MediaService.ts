import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'
import type { Advertisement } from '../models/Advertisement'
import type { PageBody } from './page'
import { pageTerms, sortTerms } from './queryTerms'

/** The criteria are ready terms: "published.equals=TRUE". */
type ListArguments = [page?: number, size?: number, sort?: string, criteria?: readonly string[]]

function getList(path: string, ...[page, size, sort, criteria = []]: ListArguments) {
  const terms = [
    ...pageTerms({ page, size }, 9999),
    ...sortTerms(sort, 'priority,asc', 'createdDate,desc'),
    ...criteria,
  ]
  return API.get<PageBody<Advertisement>>({ url: `media/api/${path}?${terms.join('&')}` })
}

export const MediaService = {
  getAdvertisements: (
    page?: number,
    size?: number,
    sort?: string,
    criteria?: readonly string[],
    announcements?: boolean,
  ) => getList(announcements ? 'announcements' : 'advertisements', page, size, sort, criteria),

  getAnnouncements: (...list: ListArguments) => getList('announcements', ...list),

  getAdvertisement: (id: number | string) =>
    API.get<Advertisement>({ url: `media/api/advertisements/${encodeValue(id)}` }),

  getTags: () => API.get({ url: 'media/api/tags' }),
}
