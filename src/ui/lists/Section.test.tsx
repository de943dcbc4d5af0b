import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { Text } from '../Text'
import { Section } from './Section'

function renderSection(title: string) {
  const onActionPress = jest.fn()
  render(
    <Section title={title} actionText="View All" onActionPress={onActionPress}>
      <Text>Zandor</Text>
    </Section>,
  )
  return onActionPress
}

test.each([
  ['50 characters is shown in full', 'x'.repeat(50), 'x'.repeat(50)],
  ['51 characters is shortened', 'x'.repeat(51), `${'x'.repeat(47)}...`],
])('a title of %s', (_, title, heading) => {
  renderSection(title)
  screen.getByText('Zandor')
  expect(screen.getByRole('heading').textContent).toBe(heading)
})

test('a section without a title shows only its content', () => {
  renderSection('')
  screen.getByText('Zandor')
  expect(screen.queryByRole('heading')).toBeNull()
})

test('the keyboard reaches the action beside the title', async () => {
  const onActionPress = renderSection('Games')
  await userEvent.tab()
  await userEvent.keyboard('{Enter}')
  expect(onActionPress).toHaveBeenCalledTimes(1)
})
