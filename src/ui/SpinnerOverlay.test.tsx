import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { SpinnerOverlay } from './SpinnerOverlay'

const isShown = () => screen.queryByText('Loading') !== null

test('shows while `visible` is set, unless the back button has hidden it', async () => {
  const overlay = (visible: boolean) => (
    <SpinnerOverlay visible={visible} cancelable textContent="Loading" />
  )
  const { rerender } = render(overlay(false))
  expect(isShown()).toBe(false)
  rerender(overlay(true))
  expect(isShown()).toBe(true)

  // In the browser, Escape acts as the back button.
  await userEvent.keyboard('{Escape}')
  rerender(overlay(true))
  expect(isShown()).toBe(false)

  rerender(overlay(false))
  rerender(overlay(true))
  expect(isShown()).toBe(true)
})

test('blocks the back button unless `cancelable` is set', async () => {
  const onBack = jest.fn()
  window.addEventListener('keyup', onBack)
  render(<SpinnerOverlay visible textContent="Loading" />)

  await userEvent.keyboard('{Escape}')
  expect(isShown()).toBe(true)
  expect(onBack).not.toHaveBeenCalled()
})
