import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import type { ComponentProps } from 'react'
import { Radio } from '../Radio'
import { Text } from '../Text'
import { BannerPlacement, Card } from './Card'

const renderCard = (props: ComponentProps<typeof Card>) =>
  render(
    <Card accessibilityLabel="Zandor" {...props}>
      {props.children ?? <Text>Play now</Text>}
    </Card>,
  )

test('a press anywhere on a card opens it once, except on a button inside it', async () => {
  const [onOpen, onLike] = [jest.fn(), jest.fn()]
  renderCard({
    onPress: onOpen,
    image: { uri: 'zandor.png' },
    children: (
      <>
        <Text>Play now</Text>
        <Radio accessibilityLabel="Like" onPress={onLike} />
      </>
    ),
  })
  const opener = screen.getByRole('button', { name: 'Zandor card' })
  const targets = [opener, screen.getByText('Play now'), screen.getByTestId('Zandor ,image card')]
  for (const target of targets) await userEvent.click(target)
  expect(onOpen).toHaveBeenCalledTimes(3)

  await userEvent.tab()
  expect(document.activeElement).toBe(opener)
  await userEvent.keyboard('{Enter}')
  expect(onOpen).toHaveBeenCalledTimes(4)

  await userEvent.click(screen.getByRole('radio', { name: 'Like' }))
  expect([onOpen.mock.calls.length, onLike.mock.calls.length]).toEqual([4, 1])
})

test.each([
  [{ isSquare: true, height: 0, width: 150 }, '150px', '150px'],
  [{ isSquare: true }, '190px', '190px'],
  [{ height: 120, width: 300 }, '300px', '120px'],
  [{ height: 120 }, '100%', '120px'],
  [{ width: 300 }, '100%', '190px'],
])('an image with %j is %s wide and %s high', (size, width, height) => {
  renderCard({ image: { uri: 'zandor.png', ...size } })
  expect(getComputedStyle(screen.getByTestId('Zandor ,image card'))).toMatchObject({
    width,
    height,
  })
})

const { ABOVE_CONTENT, ON_COVER_IMAGE } = BannerPlacement
const image = { uri: 'zandor.png' }

test.each([
  ['above the content is visible', { placement: ABOVE_CONTENT }, undefined, true],
  ['without a placement is visible', {}, undefined, true],
  ['on the picture is visible', { placement: ON_COVER_IMAGE }, image, true],
  ['on a missing picture is hidden', { placement: ON_COVER_IMAGE }, undefined, false],
  ['that is switched off is hidden', { show: false }, image, false],
])('a banner %s', (_, banner, picture, isVisible) => {
  renderCard({ image: picture, banner: { show: true, text: 'BONUS', ...banner } })
  expect(screen.queryAllByText('BONUS')).toHaveLength(isVisible ? 1 : 0)
})

test('corner icons and the Super Bonus badge show only with `disableCardContent`', () => {
  const decorations = { superBonusBadge: { text: 3 }, cornerIcons: [{ text: '$5' }] }
  const { unmount } = renderCard({ ...decorations, disableCardContent: true })
  screen.getByText('3')
  screen.getByText('$5')
  unmount()

  renderCard(decorations)
  expect([screen.queryByText('3'), screen.queryByText('$5')]).toEqual([null, null])
})

const renderSuperBonus = (text: string | number) =>
  renderCard({ superBonusBadge: { text, icon: <Text>icon</Text> }, disableCardContent: true })

test.each([0, -1, ''])('a Super Bonus badge for %j is hidden', (text) => {
  renderSuperBonus(text)
  expect(screen.queryByText('icon')).toBeNull()
})

test('a Super Bonus badge for 3 has a single icon', () => {
  renderSuperBonus(3)
  expect(screen.queryAllByText('icon')).toHaveLength(1)
})

test('a badge shortens text of more than 13 characters', () => {
  renderCard({ badge: { text: 'Extra Points!' } })
  screen.getByText('Extra Points!')
  renderCard({ badge: { multiline: true, multilineText: [{ text: 'Extra Points!!' }] } })
  screen.getByText('Extra Poin...')
})
