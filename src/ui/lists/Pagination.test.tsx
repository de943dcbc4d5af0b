import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import Pagination from './Pagination'

test('the buttons select their pages, except for the current page and a disabled NEXT', async () => {
  const onSelect = jest.fn()
  render(
    <Pagination
      activePage={5}
      totalPages={10}
      maxButtons={3}
      marginPagesDisplayed={0}
      breaks
      last
      onSelect={onSelect}
    />,
  )

  for (const name of ['PREV', '5', '6', '7', 'Page 3', 'Page 9', 'NEXT']) {
    await userEvent.click(screen.getByRole('button', { name }), { pointerEventsCheck: 0 })
  }

  expect(onSelect.mock.calls.flat()).toEqual([4, 4, 6, 2, 8])
})
