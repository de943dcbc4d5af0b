import { API } from '../../foundation/http/API'
import type { Retailer } from '../models/Retailer'

/** A part of the map: its centre and its spans, in degrees. */
export type MapRegion = {
  latitude?: number
  longitude?: number
  latitudeDelta?: number
  longitudeDelta?: number
}

const url = '/retailer/api/stores/location'

export const RetailerMapsService = {
  getStoreLocations: (query: MapRegion) => API.get<Retailer[]>({ url, query }),

  fetchRetailers: (
    latitude: number,
    longitude: number,
    latitudeDelta: number,
    longitudeDelta: number,
  ) =>
    API.get<Retailer[]>({
      url: `${url}?latitude=${latitude}&longitude=${longitude}&latitudeDelta=${latitudeDelta}&longitudeDelta=${longitudeDelta}`,
    }),
}
