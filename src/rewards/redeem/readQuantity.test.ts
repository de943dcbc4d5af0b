import { readQuantity } from './readQuantity'

test.each([
  ['3', 4, '3'],
  ['1 2', 20, '12'],
  ['5', 4, '4'],
  ['5', 0, '1'],
  ['', 4, ''],
])('typing "%s" with a maximum of %i shows "%s"', (text, max, expected) => {
  expect(readQuantity(text, max)).toBe(expected)
})

test.each(['0', 'x'])('typing "%s" is ignored', (text) => {
  expect(readQuantity(text, 4)).toBeUndefined()
})
