import { addPage } from './addPage'

test.each([
  [[], [1, 2], [1, 2]],
  [
    [1, 2, 3],
    [4, 5],
    [1, 2, 3, 4, 5],
  ],
  [
    [1, 2, 3],
    [2, 3, 4],
    [1, 2, 3, 4],
  ],
  [
    [1, 2, 3],
    [1, 2, 3],
    [1, 2, 3],
  ],
  // More rows have come to the front than a page has.
  [
    [1, 2, 3, 4],
    [2, 3],
    [1, 2, 3, 4],
  ],
  // Only rows that have moved on: a row like an earlier one stays.
  [
    [1, 2, 3],
    [1, 4],
    [1, 2, 3, 1, 4],
  ],
  [[1, 2, 3], [1], [1, 2, 3, 1]],
])('%j and the page %j make %j', (rows, page, joined) => {
  expect(addPage(rows, page)).toEqual(joined)
})

test('a row with an id stands once, wherever the page has it', () => {
  const withIds = (...ids: number[]) => ids.map((id) => ({ id }))
  // Four rows have come to the front of a list with pages of three.
  expect(addPage(withIds(3, 2, 1), withIds(4, 3, 2))).toEqual(withIds(3, 2, 1, 4))
})
