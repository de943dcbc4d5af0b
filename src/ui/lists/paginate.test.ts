import { ellipsisTarget, paginate, type Pages } from './paginate'

/** The row as a player reads it, and the page that each "..." leads to. */
function rowOf(pages: Pages) {
  const elements = paginate(pages)
  return {
    row: elements.map(({ kind, index }) => (kind === 'page' ? index + 1 : '...')).join(' '),
    targets: elements
      .filter(({ kind }) => kind === 'ellipsis')
      .map(({ index }) => ellipsisTarget(index, pages) + 1),
  }
}

const tenPages = { totalPages: 10, maxButtons: 3, marginPagesDisplayed: 0, breaks: true }

test.each<[Partial<Pages> & { activePage: number }, string, number[]]>([
  [{ activePage: 0 }, '1 2 3 4 ...', [4]],
  [{ activePage: 1 }, '1 2 3 4 ...', [5]],
  [{ activePage: 2 }, '... 2 3 4 ...', [1, 6]],
  [{ activePage: 5 }, '... 5 6 7 ...', [3, 9]],
  [{ activePage: 7 }, '... 7 8 9 ...', [5, 9]],
  [{ activePage: 8 }, '... 8 9 10', [6]],
  [{ activePage: 9 }, '... 8 9 10', [7]],

  [{ activePage: 2, marginPagesDisplayed: 1 }, '1 2 3 4 ... 10', [6]],
  [{ activePage: 3, marginPagesDisplayed: 1 }, '1 ... 3 4 5 ... 10', [1, 7]],
  [{ activePage: 9, marginPagesDisplayed: 1 }, '1 ... 8 9 10', [7]],

  [{ activePage: 5, maxButtons: 4 }, '... 4 5 6 7 8 ...', [2, 10]],
  [{ activePage: 5, maxButtons: 1 }, '... 6 ...', [5, 7]],
  [{ activePage: 9, maxButtons: 1 }, '... 10', [9]],
  [{ activePage: 5, breaks: false }, '5 6 7', []],

  [{ activePage: 2, totalPages: 3 }, '1 2 3', []],
  [{ activePage: 1, totalPages: 4 }, '1 2 3 4', []],
  [{ activePage: 3, totalPages: 4 }, '... 2 3 4', [1]],
])('a pager with %j reads "%s", and its dots lead to the pages %j', (pages, row, targets) => {
  expect(rowOf({ ...tenPages, ...pages })).toEqual({ row, targets })
})

test.each([
  ['with `totalPages` of 0', { totalPages: 0 }],
  ['without `totalPages`', { totalPages: undefined }],
  ['with `hidePages`', { hidePages: true }],
])('%s, there are no page buttons', (_, pages) => {
  expect(paginate({ ...tenPages, activePage: 0, ...pages })).toEqual([])
})
