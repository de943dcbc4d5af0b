import { coreConfig } from '../../foundation/config/coreConfig'
import { createPathTag } from '../../foundation/http/encode'
import { rawHttp } from '../../platform/http/http'
import { fetchRows } from './fetchRows'
import { allRows } from './queryParameters'

export type Country = { id: number; name: string; iso2?: string }
export type State = { id: number; name: string; stateCode: string }
export type City = { id: number; name: string }

const path = createPathTag('/location/api/v1')

/** Returns the whole response. The files are on a separate server. */
const fetchFile = (name: string) =>
  rawHttp.get(`${coreConfig.internalConfig.addressBaseUrl ?? ''}/${name}`)

/** Leaves out rows without a name: players couldn't choose them. */
const fetchNamedRows = async <Row extends { name: string }>(
  ...request: Parameters<typeof fetchRows>
) => (await fetchRows<Row>(...request)).filter(({ name }) => name)

export const AddressService = {
  getAllCountries: () => fetchFile('countries.json'),
  getStates: () => fetchFile('states.json'),
  getCities: () => fetchFile('cities.json'),

  getAllCountriesV1: () =>
    fetchNamedRows<Country>({
      url: path`countries`,
      query: [{ page: 0, size: allRows }, 'sort=featured,desc&sort=name,asc'],
    }),

  getStatesV1: (countryId: number) =>
    fetchNamedRows<State>({ url: path`countries/${countryId}/states` }),

  getCitiesV1: (stateId: number) => fetchNamedRows<City>({ url: path`states/${stateId}/cities` }),
}
