import { FAILURE, REQUEST, SUCCESS } from '../actionTypes'
import type { Action } from '../createReducer'
import { initialState, loyaltyActivities } from './loyaltyActivities'

const after = (...actions: Action[]) => actions.reduce(loyaltyActivities, initialState())

test.each([
  ['FETCH_LOYALTY_ACTIVITIES', 'activities', [{ id: 1 }]],
  ['FETCH_ACTIVITY_DETAILS', 'activity', { id: 1 }],
])('a failure of %s is remembered until the reset', (name, field, payload) => {
  const type = `loyalty/activities/${name}`
  const loaded = { type: SUCCESS(type), payload }
  const failed = { type: FAILURE(type), payload: { message: 'No' } }

  expect(after(loaded, { type: REQUEST(type) }, failed)).toEqual({
    loading: false,
    fetchingError: true,
    errorMessage: { message: 'No' },
  })
  expect(after(failed, loaded)).toMatchObject({
    fetchingError: true,
    errorMessage: null,
    [field]: payload,
  })
  expect(after(failed, { type: 'loyalty/activities/RESET_ACTIVITY_DETAILS' })).toEqual({})
})
