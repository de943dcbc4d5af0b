import type { City, Country, State } from '../../core/services/AddressService'
import { SUCCESS } from '../actionTypes'
import { createReducer } from '../createReducer'

export const GET_COUNTRIES = 'address/GET_COUNTRIES' as const
export const GET_STATES = 'address/GET_STATES' as const
export const GET_CITIES = 'address/GET_CITIES' as const
export const RESET_STATES = 'address/RESET_STATES' as const
export const RESET_CITIES = 'address/RESET_CITIES' as const

/** The options of an address form: countries, and the states and cities for the player's choice. */
export type AddressState = {
  loading: boolean
  error: null
  cities: City[]
  states: State[]
  countries: Country[]
}

export const INITIAL_SCREEN_STATE = (): AddressState => ({
  loading: false,
  error: null,
  cities: [],
  states: [],
  countries: [],
})

export const initialState = INITIAL_SCREEN_STATE

export const address = createReducer(initialState, {
  [SUCCESS(GET_COUNTRIES)]: (_, countries: Country[]) => ({ countries }),
  [SUCCESS(GET_STATES)]: (_, states: State[]) => ({ states }),
  [SUCCESS(GET_CITIES)]: (_, cities: City[]) => ({ cities }),
  [RESET_STATES]: () => ({ states: [] }),
  [RESET_CITIES]: () => ({ cities: [] }),
})
