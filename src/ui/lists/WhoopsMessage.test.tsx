import { act, fireEvent, render, screen } from '@testing-library/react'
import { WhoopsMessage } from './WhoopsMessage'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))

test('the message appears after half a second', () => {
  render(<WhoopsMessage />)
  wait(499)
  expect(screen.queryByText(/Whoops/)).toBeNull()
  wait(1)
  screen.getByText(/Whoops/)
})

test('a message that is removed early leaves no timer behind', () => {
  render(<WhoopsMessage />).unmount()
  expect(jest.getTimerCount()).toBe(0)
})

test('an empty `text` isn’t replaced with the default text', () => {
  render(<WhoopsMessage text="" />)
  wait(500)
  screen.getByRole('button', { name: 'Refresh' })
  expect(screen.queryByText(/Whoops/)).toBeNull()
})

test('the button calls `onPress` without arguments', () => {
  const onPress = jest.fn()
  render(<WhoopsMessage onPress={onPress} />)
  wait(500)
  fireEvent.click(screen.getByRole('button', { name: 'Refresh' }))
  expect(onPress.mock.calls).toEqual([[]])
})
