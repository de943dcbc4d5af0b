import { render, screen } from '@testing-library/react'
import { constants } from '../../foundation/config/constants'
import { FeaturedCard } from './FeaturedCard'

test.each([
  [{ points: 100, bonusPoints: 200 }, 'EARN: 100 200 POINTS'],
  [{ points: 1 }, 'EARN: 1 POINT'],
])('an activity with %j says "%s"', (earnings, line) => {
  render(<FeaturedCard data={{ title: 'Quiz', ...earnings }} />)
  expect(screen.getByText(/^EARN: /).textContent).toBe(line)
})

test.each([
  { points: 0, bonusPoints: 200 },
  { points: 100, description: 'Five questions' },
])('an activity with %j doesn’t say what it earns', (activity) => {
  render(<FeaturedCard data={{ title: 'Quiz', ...activity }} />)
  expect(screen.queryByText(/^EARN: /)).toBeNull()
})

test('the title names a card for screen readers', () => {
  render(
    <>
      {['Quiz', 'Survey'].map((title) => (
        <FeaturedCard key={title} data={{ title }} onPress={() => {}} />
      ))}
    </>,
  )
  const names = screen.getAllByRole('button').map((card) => card.getAttribute('aria-label'))
  expect(names).toEqual([expect.stringMatching(/^Quiz/), expect.stringMatching(/^Survey/)])
})

test('a card without text still has the banner at the lower edge of its picture', () => {
  jest.replaceProperty(constants, 'FEATURED_CARD_IMAGE_RATIO', 0.76)
  render(
    <FeaturedCard
      data={{ title: 'Quiz', imageWidth: 300 }}
      disableCardContent
      displayBonusPoints
      accessibilityLabel="quiz"
    />,
  )
  expect(screen.queryByText('Quiz')).toBeNull()
  const [banner, picture] = ['Quiz banner image', 'quiz Points Button ,image card'].map((id) =>
    screen.getByTestId(id),
  )
  expect(getComputedStyle(picture!).height).toBe('228px')
  expect(getComputedStyle(banner!.parentElement!).top).toBe('204px')
})
