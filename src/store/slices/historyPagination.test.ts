import { historyPagination, initialState, resetPaging, updatePaging } from './historyPagination'

const first = { pageSize: 10, pageNumber: 0 }

test.each([
  [
    'an update stores the page and its size',
    [updatePaging('activities', 3, 20)],
    { activities: { pageSize: 20, pageNumber: 3 } },
  ],
  [
    'an update without a page stores the first one',
    [updatePaging('activities', undefined, 20)],
    { activities: { pageSize: 20, pageNumber: 0 } },
  ],
  [
    'a reset returns the activities to their initial paging',
    [updatePaging('activities', 3, 20), resetPaging('activities')],
    { activities: first },
  ],
  [
    'a reset empties the paging of any other list',
    [updatePaging('tickets', 1, 5), resetPaging('tickets')],
    { activities: first, tickets: {} },
  ],
  [
    'a reset of all lists restores the initial state',
    [updatePaging('tickets', 1, 5), resetPaging()],
    { activities: first },
  ],
])('%s', (_name, actions, expected) => {
  const state = actions.reduce(historyPagination, initialState())
  expect(state).toMatchObject(expected)
  expect(Object.keys(state)).toEqual(Object.keys(expected))
})
