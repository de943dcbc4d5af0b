import { render, screen } from '@testing-library/react'
import { PointsSection } from './PointsSection'

const bandText = () => screen.getByTestId('Points section parent, view').textContent

test.each([
  [1234, '1,234 Points'],
  [1234.56, '1,234.6 Points'],
  [1, '1 Points'],
])('a balance of %d shows as "%s"', (redeemablePoints, text) => {
  render(<PointsSection userPoints={{ redeemablePoints }} />)
  expect(bandText()).toBe(text)
})

test('the band is empty until the points are loaded', () => {
  render(<PointsSection userPoints={undefined} />)
  expect(bandText()).toBe('')
})
