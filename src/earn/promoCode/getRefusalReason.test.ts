import { getRefusalReason } from './getRefusalReason'

test.each([
  ['an error string', 'Used', { error: 'Used' }],
  ['an error with its own message', 'Used', { error: { message: 'Used' }, message: 'No' }],
  ['an error without a message', 'Unknown error, please try again.', { error: {} }],
  ['a message without points', 'Too late', { num_points: 0, message: 'Too late' }],
  ['a failed request', 'Closed', { message: 'Status 503', payload: { title: 'Closed' } }],
  ['an empty response', 'Unknown error, please try again.', {}],
])('the reason for %s is "%s"', (_name, reason, response) => {
  expect(getRefusalReason(response)).toBe(reason)
})
