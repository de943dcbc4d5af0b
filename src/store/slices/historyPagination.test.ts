import { historyPagination, initialState, resetPaging, updatePaging } from './historyPagination'

const first = { pageSize: 10, pageNumber: 0 }

test.each([
  [[updatePaging('activities', 3, 20)], { activities: { pageSize: 20, pageNumber: 3 } }],
  [[updatePaging('activities', undefined, 20)], { activities: { pageSize: 20, pageNumber: 0 } }],
  [[updatePaging('activities', 3, 20), resetPaging('activities')], { activities: first }],
  [[updatePaging('tickets', 1, 5), resetPaging('tickets')], { activities: first, tickets: {} }],
  [[updatePaging('tickets', 1, 5), resetPaging()], { activities: first }],
])('after %j, the state is %j', (actions, expected) => {
  const state = actions.reduce(historyPagination, initialState())
  expect(state).toMatchObject(expected)
  expect(Object.keys(state)).toEqual(Object.keys(expected))
})
