import { act, render, screen } from '@testing-library/react'
import { EntriesBox } from './EntriesBox'

afterEach(() => jest.useRealTimers())

test('entries are awaited for a moment before they are called unavailable', () => {
  jest.useFakeTimers()
  render(<EntriesBox />)
  expect(screen.queryByText('Unavailable')).toBeNull()
  act(() => jest.advanceTimersByTime(1000))
  screen.getByText('Unavailable')
})
