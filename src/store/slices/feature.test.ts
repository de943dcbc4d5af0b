import { FAILURE, REQUEST, SUCCESS } from '../actionTypes'
import { feature, GET_FEATURED_FLAGS, initialState } from './feature'

test.each([
  [
    'a successful request clears `firstLoad`',
    SUCCESS(GET_FEATURED_FLAGS),
    { authorizedFlags: ['A'], firstLoad: false },
  ],
  [
    'setting the features directly keeps `firstLoad`',
    GET_FEATURED_FLAGS,
    { authorizedFlags: ['A'], firstLoad: true },
  ],
  [
    'a failed request keeps `firstLoad`',
    FAILURE(GET_FEATURED_FLAGS),
    { authorizedFlags: [], firstLoad: true },
  ],
])('%s', (_, type, changed) => {
  const loading = feature(initialState(), { type: REQUEST(GET_FEATURED_FLAGS) })
  expect(feature(loading, { type, payload: ['A'] })).toEqual({ ...changed, loading: false })
})
