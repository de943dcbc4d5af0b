import { act, render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { endAnimations } from '../../testing/endAnimations'
import { ModalFrame } from './ModalFrame'
import type { Turn } from './useTurn'

jest.mock('../../platform/animation', () => ({ dialogFadeMs: 400 }))

const Dialogs = ({ open }: { open: Turn[] }) =>
  (['error', 'maintenance', 'review', 'screen'] as const).map((turn) => (
    <ModalFrame key={turn} turn={turn} isVisible={open.includes(turn)}>
      <Text testID="text">{turn}</Text>
    </ModalFrame>
  ))

/** What is to see when all have faded in or out. */
function shown() {
  act(() => jest.runAllTimers())
  endAnimations()
  return screen.queryAllByTestId('text').map((text) => text.textContent)
}

test('two dialogs never lie over each other: the less pressing one waits', () => {
  jest.useFakeTimers()
  const view = render(<Dialogs open={['screen']} />)
  const steps: [Turn[], string][] = [
    [['screen'], 'screen'],
    [['screen', 'error'], 'error'],
    [['screen', 'error', 'review', 'maintenance'], 'maintenance'],
    [['screen', 'error', 'review'], 'error'],
    [['screen', 'review'], 'screen'],
    [['review'], 'review'],
  ]
  for (const [open, expected] of steps) {
    view.rerender(<Dialogs open={open} />)
    expect(shown()).toEqual([expected])
  }
})
