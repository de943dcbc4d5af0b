import { render, screen } from '@testing-library/react'
import { IconComponent, IconType } from './IconComponent'
import { glyphCodes } from './icons/glyphCodes'

test.each([
  ['alert-octagon-outline', 'the material set', 'alert-octagon-outline', 'MaterialCommunityIcon'],
  ['cart', 'the material set', 'qv-cart-solid', 'MaterialCommunityIcon'],
  ['cart', 'our own set', 'cart', undefined],
] as const)('the icon "%s" of %s shows our glyph "%s"', (iconName, _, glyph, type) => {
  render(
    <IconComponent
      type={type && IconType[type]}
      iconName={iconName}
      accessibilityLabel="warning"
    />,
  )
  const icon = screen.getByRole('img', { name: 'warning, icon' })
  expect(icon.textContent?.codePointAt(0)).toBe(glyphCodes[glyph])
})
