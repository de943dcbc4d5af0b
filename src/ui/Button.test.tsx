import { fireEvent, render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { Button } from './Button'
import { ThemeProvider } from './ThemeProvider'

test.each<[string, { busy?: boolean; disabled?: boolean }, number]>([
  ['button reacts to the Enter key and to a click', {}, 1],
  ['busy button ignores the Enter key and clicks', { busy: true }, 0],
  ['disabled button ignores the Enter key and clicks', { disabled: true }, 0],
])('a %s', async (_, state, presses) => {
  const onPress = jest.fn()
  render(
    <ThemeProvider>
      <Button {...state} onPress={onPress}>
        Redeem
      </Button>
    </ThemeProvider>,
  )
  const button = screen.getByRole('button', { name: 'Redeem', busy: Boolean(state.busy) })

  await userEvent.tab()
  await userEvent.keyboard('{Enter}')
  expect(onPress).toHaveBeenCalledTimes(presses)
  fireEvent.click(button)
  expect(onPress).toHaveBeenCalledTimes(2 * presses)
})
