import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { Radio } from './Radio'

test('a radio button tells whether it is chosen', async () => {
  const onPress = jest.fn()
  render(<Radio accessibilityLabel="Daily" selected onPress={onPress} />)
  await userEvent.click(screen.getByRole('radio', { name: 'Daily', checked: true }))
  expect(onPress).toHaveBeenCalledTimes(1)
})
