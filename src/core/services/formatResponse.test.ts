import { withSandbox } from '../../testing/sandbox'
import { formatResponse } from './formatResponse'

const sandbox = withSandbox()

const aPage = (number: number) => ({
  content: ['a'],
  first: number === 0,
  last: false,
  totalElements: 21,
  totalPages: 7,
  size: 10,
  number,
})

test.each([
  ['the first page', 0, undefined, 3, false],
  ['a later page', 1, undefined, 2, true],
  ['a page asked for by terms', 1, ['page=1'], 7, false],
])('counts the pages of %s', async (_, number, terms, totalPages, last) => {
  sandbox.fail({ path: '/rows', status: 200, body: aPage(number) })
  const toModels = (rows: string[]) => rows.map((row) => row.toUpperCase())

  expect(await formatResponse('/rows', terms, toModels)).toEqual({
    content: ['A'],
    page: { first: number === 0, last, totalElements: 21, totalPages, number },
  })
})
