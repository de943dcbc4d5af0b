import { render, screen } from '@testing-library/react'
import { Icon } from 'react-native-paper'
import { glyphCodes, type GlyphName } from './icons/glyphCodes'
import { ThemeProvider } from './ThemeProvider'

test.each<[string, GlyphName]>([
  ['check', 'check'],
  ['magnify', 'search'],
  // In React Native Paper's own icon set, this is a filled cart.
  ['cart', 'cart'],
])('React Native Paper\'s icon "%s" shows our glyph "%s"', (icon, glyph) => {
  render(
    <ThemeProvider>
      <Icon source={icon} size={24} testID="icon" />
    </ThemeProvider>,
  )
  expect(screen.getByTestId('icon').textContent).toBe(String.fromCodePoint(glyphCodes[glyph]))
})
