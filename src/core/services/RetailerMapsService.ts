import { API } from '../../foundation/http/API'
import type { Retailer } from '../models/Retailer'

/** A part of the map: its centre and its spans, in degrees. */
export type MapRegion = {
  latitude?: number
  longitude?: number
  latitudeDelta?: number
  longitudeDelta?: number
}

export const RetailerMapsService = {
  getStoreLocations: (query: MapRegion) =>
    API.get<Retailer[]>({ url: '/retailer/api/stores/location', query }),

  fetchRetailers: (
    latitude: number,
    longitude: number,
    latitudeDelta: number,
    longitudeDelta: number,
  ) =>
    RetailerMapsService.getStoreLocations({ latitude, longitude, latitudeDelta, longitudeDelta }),
}
