import { coreConfig } from '../../foundation/config/coreConfig'
import { API } from '../../foundation/http/API'
import { pathsBelow } from '../../foundation/http/encode'
import { rawHttp } from '../../platform/http'

export type Country = { id: number; name: string; iso2: string }
export type State = { id: number; name: string; stateCode: string }
export type City = { id: number; name: string }

const at = pathsBelow('/location/api/v1')

/** Answers the whole response; the files lie outside the platform. */
const readFile = (name: string) =>
  rawHttp.get(`${coreConfig.internalConfig.addressBaseUrl ?? ''}/${name}`)

export const AddressService = {
  getAllCountries: () => readFile('countries.json'),
  getStates: () => readFile('states.json'),
  getCities: () => readFile('cities.json'),

  getAllCountriesV1: () =>
    API.get<Country[]>({
      url: at`countries`,
      query: [{ page: 0, size: 9999 }, 'sort=featured,desc&sort=name,asc'],
    }),

  getStatesV1: (countryId: number) => API.get<State[]>({ url: at`countries/${countryId}/states` }),

  getCitiesV1: (stateId: number) => API.get<City[]>({ url: at`states/${stateId}/cities` }),
}
