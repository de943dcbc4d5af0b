import { render } from '@testing-library/react'
import { GridView } from './GridView'

test.each([
  ['shows two items per row', [1, 2, 3, 4, 5], '12|34|5'],
  ['leaves out an empty item without moving up the next ones', [1, 0, 3, 4], '1|34'],
  ['leaves out an empty row', [1, 2, 0, 0, 5], '12|5'],
  ['has no rows without items', [], ''],
])('a grid %s', (_, numbers, rows) => {
  const data = numbers.map((number) => ({ label: number ? String(number) : '', value: '' }))
  const { container } = render(<GridView data={data} />)
  const grid = container.firstElementChild!
  expect([...grid.children].map((row) => row.textContent).join('|')).toBe(rows)
})
