import { act, render, screen } from '@testing-library/react'
import { EntriesBox } from './EntriesBox'

afterEach(() => jest.useRealTimers())

test('missing entries show as unavailable only after a second', () => {
  jest.useFakeTimers()
  render(<EntriesBox />)
  expect(screen.queryByText('Unavailable')).toBeNull()
  act(() => jest.advanceTimersByTime(1000))
  screen.getByText('Unavailable')
})
