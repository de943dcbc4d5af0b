import { render, screen } from '@testing-library/react'
import { Reachable } from './Reachable'

const page = (isReachable: boolean) => (
  <>
    <button>Back</button>
    <Reachable when={isReachable}>
      <button>Drawing 2</button>
    </Reachable>
  </>
)
const button = (name: string) => screen.getByText(name)

test('the keyboard goes on where it was before a part was covered, unless it is elsewhere by then', () => {
  const { rerender } = render(page(true))
  button('Drawing 2').focus()
  rerender(page(false))
  // A browser takes the focus from what is hidden.
  button('Drawing 2').blur()
  rerender(page(true))
  expect(document.activeElement).toBe(button('Drawing 2'))

  rerender(page(false))
  button('Back').focus()
  rerender(page(true))
  expect(document.activeElement).toBe(button('Back'))
})
