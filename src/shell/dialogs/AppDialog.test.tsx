import { act, render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { endAnimations } from '../../testing/endAnimations'
import { AppDialog, DialogText } from './AppDialog'
import type { Turn } from './useTurn'

const Dialogs = ({ open }: { open: Turn[] }) =>
  (['error', 'maintenance', 'review'] as const).map((turn) => (
    <AppDialog key={turn} turn={turn} isVisible={open.includes(turn)} buttons={null}>
      <DialogText testID="text">{turn}</DialogText>
    </AppDialog>
  ))

/** What is to see when all have faded in or out. */
function shown() {
  act(() => jest.runAllTimers())
  endAnimations()
  return screen.queryAllByTestId('text').map((text) => text.textContent)
}

test('two dialogs never lie over each other: the less pressing one waits', () => {
  jest.useFakeTimers()
  const view = render(<Dialogs open={['error']} />)
  expect(shown()).toEqual(['error'])
  view.rerender(<Dialogs open={['error', 'review', 'maintenance']} />)
  expect(shown()).toEqual(['maintenance'])
  view.rerender(<Dialogs open={['error', 'review']} />)
  expect(shown()).toEqual(['error'])
  view.rerender(<Dialogs open={['review']} />)
  expect(shown()).toEqual(['review'])
  jest.useRealTimers()
})

test('a press beside the card closes it, one on the card does not', async () => {
  const close = jest.fn()
  render(
    <AppDialog turn="error" isVisible testID="shade" buttons={null} onPressBeside={close}>
      <DialogText>Text</DialogText>
    </AppDialog>,
  )
  await userEvent.click(await screen.findByText('Text'))
  expect(close).not.toHaveBeenCalled()
  await userEvent.click(screen.getByTestId('shade'))
  expect(close).toHaveBeenCalledTimes(1)
})
