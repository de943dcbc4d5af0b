import { render, screen, within } from '@testing-library/react'
import { drawing, entries, points, ticketWith } from '../../testing/ticketPrizes'
import { ThemeProvider } from '../../ui/ThemeProvider'
import { DigitalRevealModal } from './DigitalRevealModal'
import { hasBonusPoints, type RevealGameConfig } from './findRevealGame'

const orchard = drawing(31, 'The Orchard&#39;s 1')
const other = drawing(32, 'ORCHARD 2')

/** What a game with these settings reveals. */
const by = (gameConfig: RevealGameConfig | string) => ({
  token: { key: 'k', face: {}, gameConfig },
})
const fruit = { gameName: 'Fruit' }
const detailed = { promotionName: 'Orchard', showDetailSummary: true }
const priced = { isBaseEqualTicketPrice: true, ticketPrice: 2 }

test.each<[what: string, prizes: Parameters<typeof ticketWith>, summary: string[]]>([
  [
    'points, and entries that were multiplied',
    [
      points(20),
      points(1200, by(fruit)),
      entries(6000, {
        ...by(fruit),
        ...orchard,
        prizeLevelBreakdown: { baseAmount: 1000, baseMultiplier: 6 },
      }),
    ],
    [
      'Fruit',
      'And you multiplied 1,000 entries by',
      '6X',
      "You will receive 6,000 entries for The Orchard's 1",
      'Congratulations! You earned +1,200 bonus points You will receive 1,220 points for Fruit',
    ],
  ],
  [
    'points that the total holds already',
    [points(1, by({ ...fruit, isBonusAdded: true }))],
    ['Fruit', 'Congratulations! You earned +1 bonus points'],
  ],
  [
    'entries beyond the price of the ticket, next to points',
    [points(50), entries(2, orchard), entries(6, { ...by({ ...fruit, ...priced }), ...orchard })],
    [
      'Fruit',
      'Congratulations! And you multiplied +6 bonus entries',
      "You will receive 8 entries for The Orchard's 1",
    ],
  ],
  [
    'entries beyond those that were there before',
    [entries(2, orchard), entries(6, { ...by(fruit), ...orchard }), entries(1, other)],
    [
      'Fruit',
      'Congratulations! And you multiplied +6 bonus entries',
      "You will receive 8 entries for The Orchard's 1",
    ],
  ],
  [
    'entries alone',
    [entries(3, { ...by({ isOnlyEntries: true }), ...orchard })],
    ["Congratulations! You Received 3 Entries for The Orchard's 1"],
  ],
  [
    'entries alone, and some from before',
    [
      entries(1, orchard),
      entries(3, { ...by({ isOnlyEntries: true, bonusText: 'Bonus' }), ...orchard }),
    ],
    ['Congratulations! You Received 4 Entries', "3 Entries + 1 Bonus Entry for The Orchard's 1"],
  ],
  [
    'each drawing of the promotion, whatever points and other drawings there are',
    [
      points(50, orchard),
      entries(2, orchard),
      entries(9, drawing(40, 'Zandor')),
      entries(6, { ...by(detailed), ...orchard }),
      entries(1, { ...by(detailed), ...other }),
    ],
    [
      'Orchard',
      'Congratulations! You Received 8 Entries',
      "2 Entries + 6 Bonus Entries for The Orchard's 1",
      '1 Entry for ORCHARD 2',
    ],
  ],
  [
    'entries of a game whose settings are broken',
    [entries(4, { ...by('{broken'), ...orchard })],
    [
      'Congratulations! And you multiplied +4 bonus entries',
      "You will receive 4 entries for The Orchard's 1",
    ],
  ],
  ['nothing', [], []],
])('the summary tells of %s', (_, ...[prizes, summary]) => {
  const revealed = ticketWith(...prizes)
  render(
    <ThemeProvider>
      <DigitalRevealModal
        prizes={revealed}
        showDigitalRevealModal
        hasBonusLoyaltyPoints={hasBonusPoints(revealed)}
        onOK={() => {}}
      />
    </ThemeProvider>,
  )

  expect(readLines().join(' ').replace(/\s+/g, ' ')).toBe(summary.join(' '))
})

/** The dialog's lines without the button, and the bands that say when all can be seen. */
const readLines = () =>
  within(screen.getByTestId('Digital reveal modal parent, view'))
    .queryAllByText((_, line) => line?.getAttribute('dir') === 'auto', {
      ignore: '[aria-hidden], [data-testid*=Disclaimer] *, button *',
    })
    .map(({ textContent }) => textContent)
