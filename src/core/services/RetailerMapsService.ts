import type { Retailer } from '../models/Retailer'
import { fetchRows } from './fetchRows'

/** A part of the map: its centre and its spans, in degrees. */
export type MapRegion = {
  latitude?: number
  longitude?: number
  latitudeDelta?: number
  longitudeDelta?: number
}

export const RetailerMapsService = {
  getStoreLocations: (query: MapRegion) =>
    fetchRows<Retailer>({ url: '/retailer/api/stores/location', query }),

  fetchRetailers: (
    latitude: number,
    longitude: number,
    latitudeDelta: number,
    longitudeDelta: number,
  ) =>
    RetailerMapsService.getStoreLocations({ latitude, longitude, latitudeDelta, longitudeDelta }),
}
