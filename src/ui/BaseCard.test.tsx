import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { BaseCard } from './BaseCard'
import { Radio } from './Radio'
import { Text } from './Text'

test('a click or the Enter key opens a card, except on a button inside it', async () => {
  const [onOpen, onLike] = [jest.fn(), jest.fn()]
  const { rerender } = render(
    <BaseCard onPress={onOpen}>
      <Text>Zandor</Text>
    </BaseCard>,
  )
  await userEvent.tab()
  await userEvent.keyboard('{Enter}')
  await userEvent.click(screen.getByRole('button', { name: 'Zandor' }))
  expect(onOpen).toHaveBeenCalledTimes(2)

  rerender(
    <BaseCard testID="drawing" onPress={onOpen}>
      <Text>Zandor</Text>
      <Radio accessibilityLabel="Like" onPress={onLike} />
    </BaseCard>,
  )
  await userEvent.click(screen.getByText('Zandor'))
  await userEvent.keyboard('{Enter}')
  expect(onOpen).toHaveBeenCalledTimes(4)

  await userEvent.tab()
  await userEvent.keyboard(' ')
  expect(onLike).toHaveBeenCalledTimes(1)
  expect(onOpen).toHaveBeenCalledTimes(4)
})
