import { render } from '@testing-library/react'
import { ListEmptyComponent } from './ListEmptyComponent'

test('the placeholder of an empty list shows only with `isVisible`', () => {
  const { container, rerender } = render(<ListEmptyComponent text="No rewards" text2="" />)
  expect(container.textContent).toBe('')
  rerender(<ListEmptyComponent isVisible text="No rewards" text2="" />)
  expect(container.textContent).toBe('No rewards')
})
