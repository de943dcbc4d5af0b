import { render, waitFor } from '@testing-library/react'
import { Text } from '../Text'
import { InViewFirst } from './InViewFirst'

test('renders the children in view first, and then the rest', async () => {
  const { container } = render(
    <InViewFirst inView={1}>
      {['A', 'B', 'C', 'D', 'E'].map((name) => (
        <Text key={name}>{name}</Text>
      ))}
    </InViewFirst>,
  )
  expect(container.textContent).toBe('A')
  await waitFor(() => expect(container.textContent).toBe('ABCDE'))
})
