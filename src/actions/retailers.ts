import { RetailerMapsService, type MapRegion } from '../core/services/RetailerMapsService'
import { FETCH_LOCATIONS, SET_SELECTED_RETAILER_ADDRESS } from '../store/slices/retailersMap'
import type { Thunk } from '../store/types'

/** The stores in a part of the map. A failure is the caller's to handle. */
export const fetchRetailersLocations =
  ({ longitude, latitude, longitudeDelta, latitudeDelta }: MapRegion): Thunk<Promise<void>> =>
  async (dispatch) => {
    const region = { longitude, latitude, longitudeDelta, latitudeDelta }
    const payload = RetailerMapsService.getStoreLocations(region)
    await dispatch({ type: FETCH_LOCATIONS, payload })
  }

export const setSelectedRetailerAddress = (address: string) => ({
  type: SET_SELECTED_RETAILER_ADDRESS,
  payload: address,
})
