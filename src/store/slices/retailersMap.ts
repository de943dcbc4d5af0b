import type { Retailer } from '../../core/models/Retailer'
import { FAILURE, REQUEST, SUCCESS } from '../actionTypes'
import { createReducer } from '../createReducer'

export const FETCH_LOCATIONS = 'retailerMap/FETCH_LOCATIONS' as const
export const SET_SELECTED_RETAILER_ADDRESS = 'retailerMap/SET_SELECTED_RETAILER_ADDRESS' as const

export type RetailersMapState = {
  locations: Retailer[]
  loading: boolean
  selectedRetailerAddress: string
}

export const initialState = (): RetailersMapState => ({
  locations: [],
  loading: false,
  selectedRetailerAddress: '',
})

export const retailersMap = createReducer(initialState, {
  [REQUEST(FETCH_LOCATIONS)]: () => ({ loading: true }),
  [SUCCESS(FETCH_LOCATIONS)]: (_, locations: Retailer[]) => ({
    loading: false,
    locations: [...locations],
  }),
  [FAILURE(FETCH_LOCATIONS)]: () => ({ loading: false }),
  [SET_SELECTED_RETAILER_ADDRESS]: (_, selectedRetailerAddress: string) => ({
    selectedRetailerAddress,
  }),
})
