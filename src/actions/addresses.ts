import { AddressService } from '../core/services/AddressService'
import {
  GET_CITIES,
  GET_COUNTRIES,
  GET_STATES,
  RESET_CITIES,
  RESET_STATES,
} from '../store/slices/address'
import type { Thunk } from '../store/types'

// What an address can be chosen from. A failure is the caller's to handle.

export const getAllCountries = (): Thunk<Promise<void>> => async (dispatch) => {
  await dispatch({ type: GET_COUNTRIES, payload: AddressService.getAllCountriesV1() })
}

export const getStates =
  (countryId: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    const payload = whileWanted(GET_STATES, AddressService.getStatesV1(countryId))
    await dispatch({ type: GET_STATES, payload })
  }

export const getCities =
  (stateId: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    const payload = whileWanted(GET_CITIES, AddressService.getCitiesV1(stateId))
    await dispatch({ type: GET_CITIES, payload })
  }

export const resetStates = (): Thunk => (dispatch) => {
  wanted.clear()
  dispatch({ type: RESET_STATES })
}

export const resetCities = (): Thunk => (dispatch) => {
  wanted.delete(GET_CITIES)
  dispatch({ type: RESET_CITIES })
}

/** The last request for each list. */
const wanted = new Map<string, Promise<unknown>>()

/**
 * The player may choose anew while a list loads. Then the earlier request fails, so that neither
 * its list nor what waits for it gets in the way of the later choice.
 */
async function whileWanted<List>(type: string, request: Promise<List>) {
  wanted.set(type, request)
  const list = await request
  if (wanted.get(type) !== request) throw new Error('Another choice was made meanwhile')
  return list
}
