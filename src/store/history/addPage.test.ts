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
  // Only rows that have moved on: a row like an earlier one stays.
  [
    [1, 2, 3],
    [1, 4],
    [1, 2, 3, 1, 4],
  ],
])('%j and the page %j make %j', (rows, page, joined) => {
  expect(addPage(rows, page)).toEqual(joined)
})
