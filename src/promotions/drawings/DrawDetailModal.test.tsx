import { act, render, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import type { ComponentProps } from 'react'
import type { Draw } from '../../core/models/promotions/Draw'
import type { GiveawayDraw } from '../../core/models/promotions/GiveawayDraw'
import { PromotionType } from '../../core/models/promotions/PromotionType'
import { constants } from '../../foundation/config/constants'
import { DrawDetailModal } from './DrawDetailModal'
import { listDrawingDates } from './listDrawingDates'

afterEach(() => jest.restoreAllMocks())

const aDraw = (changes: Partial<Draw> = {}): Draw => ({
  id: 42,
  promotionId: 1,
  name: 'Harvest',
  playerConfirmationRequired: true,
  defaultDrawAction: 'OPT_OUT',
  ...changes,
})

const dialog = (props: Partial<ComponentProps<typeof DrawDetailModal>>) => (
  <DrawDetailModal
    isVisible
    title="Harvest"
    draw={aDraw()}
    showEntries
    drawPrizesWithWinners={[]}
    onClose={jest.fn()}
    onPreferenceChange={async () => true}
    openPrizeDetails={jest.fn()}
    openWinnersDetails={jest.fn()}
    {...props}
  />
)

const isOn = () => screen.getByRole<HTMLInputElement>('switch').checked
const press = () => userEvent.click(screen.getByRole('switch'))

test('the switch shows the choice for each drawing, and goes back when one is refused', async () => {
  const answer = jest.fn(async () => true)
  const optOutPreferences = [{ drawId: 43, optOut: false }]
  const show = (draw: Draw) => dialog({ draw, optOutPreferences, onPreferenceChange: answer })
  const { rerender } = render(show(aDraw()))
  expect(isOn()).toBe(false)
  screen.getByText('Currently opting-out of new entries')

  await press()
  expect(answer).toHaveBeenCalledWith({ drawId: 42, optOut: false })
  await waitFor(() => expect(isOn()).toBe(true))

  answer.mockResolvedValueOnce(false)
  await press()
  await waitFor(() => expect(isOn()).toBe(true))

  rerender(show(aDraw({ id: 43 })))
  expect(isOn()).toBe(true)
  rerender(show(aDraw({ id: 44 })))
  expect(isOn()).toBe(false)
})

test('a choice outlasts preferences that were fetched before it was stored', async () => {
  const { promise, resolve } = Promise.withResolvers<boolean>()
  const show = () =>
    dialog({ optOutPreferences: [{ drawId: 42, optOut: true }], onPreferenceChange: () => promise })
  const { rerender } = render(show())
  await press()
  rerender(show())
  expect(isOn()).toBe(true)

  await act(async () => resolve(true))
  expect(isOn()).toBe(true)
})

test.each([
  [PromotionType.PROGRESSIVE, '11 Entries'],
  [PromotionType.GIVEAWAY, '3 Entries'],
])('a drawing of the type %s shows its own entries', (promotionType, entries) => {
  const giveawayDraw = { id: 7 } as GiveawayDraw
  render(dialog({ promotionType, giveawayDraw, entries: 11, giveawayEntries: 3 }))
  screen.getByText(entries)
})

test.each([
  ['unknown', undefined, 'WINNERS'],
  ['empty', [], 'NO WINNERS YET!'],
])('published winners whose list is %s', (_, drawPrizesWithWinners, text) => {
  jest.replaceProperty(constants, 'CHECK_FOR_WINNER_DETAILS', true)
  render(dialog({ drawPrizesWithWinners, latestDrawHistory: { winnersPublished: true } }))
  screen.getByRole('button', { name: text })
})

test.each([
  [false, false, ['Entry Start Date', 'Entry End Date', 'Drawing Date', 'Drawing #']],
  [false, true, ['Entry Start Date', 'Entry End Date', 'Drawing #']],
  [
    true,
    false,
    ['Entry Start Date', 'Entry End Date', 'Drawing #', 'Drawing Date', 'Winner Announcement Date'],
  ],
  [true, true, ['Entry Start Date', 'Entry End Date', 'Drawing #', 'Winner Announcement Date']],
])('dates with the announcement: %p, without the drawing: %p', (announces, hides, labels) => {
  jest.replaceProperty(constants, 'SHOW_WINNER_ANNOUNCEMENT_DATE', announces)
  jest.replaceProperty(constants, 'HIDE_DRAW_DATE', hides)
  expect(listDrawingDates(aDraw()).map(({ label }) => label)).toEqual(labels)
})
