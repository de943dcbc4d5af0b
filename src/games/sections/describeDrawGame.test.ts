import { loadNewCurrencyFormat } from '../../foundation/formats/loadNewCurrencyFormat'
import { describeDrawGame } from './describeDrawGame'

beforeAll(loadNewCurrencyFormat)

// The day is taken from UTC. In the lottery's time zone, it is still Tuesday evening.
const drawing = { drawDate: '2024-01-03T02:00:00Z', annuityAmount: 215e6, cashAmount: 120_000 }

test.each([
  ['with a rolling jackpot', '/play/ZandorApp', drawing, 'Wednesday Jackpot', '$215 Million'],
  ['with an unknown rolling jackpot', '/play/KelvaneApp', undefined, '', ''],
  ['with a daily jackpot', '/play/BrantleApp', drawing, 'Daily Jackpots', '$120,000'],
  ['with an unknown daily jackpot', '/play/BrantleApp', undefined, 'Daily Jackpots', ''],
  ['with fixed prizes', '/play/TrevinApp', undefined, 'Twice Daily', 'Up to $500'],
  [
    'by the last match in its URL',
    '/keno/ZandorApp',
    drawing,
    'Every 4 minutes',
    'Up to $1 Million',
  ],
  ['that isn’t in the table', '/play/raffle', drawing, '', ''],
])('describes a game %s', (_, contentUrl, nextDrawing, nextDrawDate, topPrize) =>
  expect(describeDrawGame(contentUrl, nextDrawing)).toEqual({ nextDrawDate, topPrize }),
)
