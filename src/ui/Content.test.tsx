import { createStackNavigator } from '@react-navigation/stack'
import { act, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { NavigationUtil } from '../foundation/navigation/NavigationUtil'
import { renderNavigator } from '../testing/renderNavigator'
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

test('a page that is drawn anew below another one leaves the reference to that', () => {
  const Stack = createStackNavigator()
  let redraw = () => {}
  const Lower = () => {
    const [count, setCount] = useState(0)
    redraw = () => setCount(count + 1)
    return <Content />
  }
  renderNavigator(
    <Stack.Navigator>
      <Stack.Screen name="Lower" component={Lower} />
      <Stack.Screen name="Upper" component={Content} />
    </Stack.Navigator>,
  )
  const ofLower = scrollerRef.current
  act(() => NavigationUtil.navigate('Upper'))
  const ofUpper = scrollerRef.current
  expect(ofUpper).not.toBe(ofLower)

  act(() => redraw())
  expect(scrollerRef.current).toBe(ofUpper)
})
