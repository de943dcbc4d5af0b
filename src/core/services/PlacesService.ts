import { constants } from '../../foundation/config/constants'
import { toQueryString } from '../../foundation/http/encode'
import { rawHttp } from '../../platform/http/http'
import type { PlaceDetails } from '../models/profile/Address'

export type Place = { description: string; place_id: string }

/** Calls the place search, which reports a refusal only in the response's body. */
async function fetchData(path: string, params: Record<string, string>) {
  const {
    GOOGLE_PLACES_URL: url = '',
    GOOGLE_PLACES_API_KEY: key,
    GOOGLE_PLACES_API_LANGUAGE: language,
  } = constants
  const query = toQueryString({ ...params, key, language })
  const { data } = await rawHttp.get(`${url}/place/${path}/json?${query}`)
  return data as { predictions?: Place[]; result?: PlaceDetails } | undefined
}

export const PlacesService = {
  findPlaces: async (input: string) =>
    (await fetchData('autocomplete', { input }))?.predictions ?? [],

  getDetails: async (placeId: string) =>
    (await fetchData('details', { placeid: placeId }))?.result ?? {},
}
