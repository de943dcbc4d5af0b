import { fireEvent, render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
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
  for (const element of document.querySelectorAll('div')) fireEvent.animationEnd(element)
  return screen.queryAllByTestId('text').map((text) => text.textContent)
}

test('two dialogs never lie over each other: the less pressing one waits', () => {
  const view = render(<Dialogs open={['error']} />)
  expect(shown()).toEqual(['error'])
  view.rerender(<Dialogs open={['error', 'review', 'maintenance']} />)
  expect(shown()).toEqual(['maintenance'])
  view.rerender(<Dialogs open={['error', 'review']} />)
  expect(shown()).toEqual(['error'])
  view.rerender(<Dialogs open={['review']} />)
  expect(shown()).toEqual(['review'])
})

test('a press beside the card closes it, one on the card does not', async () => {
  const close = jest.fn()
  render(
    <AppDialog turn="error" isVisible testID="shade" buttons={null} onPressBeside={close}>
      <DialogText>Text</DialogText>
    </AppDialog>,
  )
  await userEvent.click(screen.getByText('Text'))
  expect(close).not.toHaveBeenCalled()
  await userEvent.click(screen.getByTestId('shade'))
  expect(close).toHaveBeenCalledTimes(1)
})
