import { render, screen } from '@testing-library/react'
import { Content, scrollerRef } from './Content'
import { Text } from './Text'

test.each([
  [{}, '8px'],
  [{ hasFabPage: true }, '96px'],
  [{ hasFabPage: true, contentContainerStyle: { paddingTop: 4 } }, '0px'],
])('with %j the room below is %s', (props, room) => {
  render(
    <Content {...props}>
      <Text>last</Text>
    </Content>,
  )
  const content = screen.getByText('last').parentElement!
  expect(getComputedStyle(content).paddingBottom).toBe(room)
})

test('the shared reference names the content that was drawn last', () => {
  const lower = render(<Content testID="lower" />)
  const ofLower = scrollerRef.current
  const upper = render(<Content testID="upper" withNavigationScroll />)
  expect(scrollerRef.current).not.toBe(ofLower)

  upper.unmount()
  expect(scrollerRef.current).toBeNull()

  lower.rerender(<Content testID="lower" />)
  const scrollTo = jest.fn()
  screen.getByTestId('lower').scroll = scrollTo
  scrollerRef.current!.scrollToPosition(0, 0, true)
  expect(scrollTo).toHaveBeenCalledWith({ left: 0, top: 0, behavior: 'smooth' })
})

test('a content that goes leaves the reference to a later one alone', () => {
  const older = render(<Content />)
  render(<Content />)
  const ofLater = scrollerRef.current
  older.unmount()
  expect(scrollerRef.current).toBe(ofLater)
})
