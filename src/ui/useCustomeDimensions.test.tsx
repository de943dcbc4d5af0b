import { act, render, screen } from '@testing-library/react'
import { constants } from '../foundation/config/constants'
import { Text } from './Text'
import { withWindowSize } from './useCustomeDimensionsHOC'

const Size = withWindowSize<{ windowWidth: number; windowHeight: number }>(
  ({ windowWidth, windowHeight }) => <Text>{`${windowWidth} x ${windowHeight}`}</Text>,
)

test.each([
  [false, {}, '800 x 400'],
  [true, {}, '400 x 800'],
  [true, { windowWidth: 100 }, '100 x 800'],
])(
  'in a wide window, locked to portrait: %s, with %j, the size is %s',
  (isLocked, props, expected) => {
    constants.LOCK_PORTRAIT_MODE = isLocked
    render(<Size {...props} />)
    act(() => {
      Object.defineProperty(document.documentElement, 'clientWidth', { value: 800 })
      Object.defineProperty(document.documentElement, 'clientHeight', { value: 400 })
      window.dispatchEvent(new Event('resize'))
    })
    screen.getByText(expected)
  },
)
