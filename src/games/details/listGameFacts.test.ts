import { Game, type GameRecord } from '../../core/models/games/Game'
import { constants } from '../../foundation/config/constants'
import { listGameFacts } from './listGameFacts'

afterEach(() => jest.restoreAllMocks())

const game: GameRecord = {
  gameId: '412',
  playBegin: '2026-03-01T12:00:00Z',
  playEnd: '2026-12-01T12:00:00Z',
  topPrize: 5000,
  overallOdds: 3.5,
}
const begin = ['Start Date', 'March 01, 2026']
const end = ['End Date', 'December 01, 2026']
const deadline = ['Claim Deadline', 'June 01, 2027']
const prize = ['Top Prize', '$5,000']
const odds = ['Overall Odds', '1 in 3.5']
const number = ['Game Number', '412']
/** Fills the line, so that the next two facts share one. */
const filler = [' ', ' ']
const withDeadline = { playExpiry: '2027-06-01T12:00:00Z' }

test.each([
  ['on sale', {}, {}, [begin, end, prize, odds, number]],
  ['with a claim deadline', withDeadline, {}, [begin, end, deadline, filler, prize, odds, number]],
  [
    'with a hidden end date',
    withDeadline,
    { HIDE_SCRATCH_OFF_END_DATE: true },
    [begin, deadline, prize, odds, number],
  ],
  [
    'with a hidden claim deadline and number',
    withDeadline,
    { HIDE_CLAIM_DEADLINE: true, SHOW_GAME_NUMBER: false },
    [begin, end, prize, odds],
  ],
  [
    'without a planned end',
    { playEnd: '2099-12-31T17:00:00Z' },
    {},
    [begin, ['End Date', 'TBD'], prize, odds, number],
  ],
  [
    'without dates and odds',
    { playBegin: undefined, playEnd: undefined, overallOdds: undefined },
    {},
    [['Start Date', '-'], ['End Date', '-'], prize, ['Overall Odds', ' - '], number],
  ],
])('lists the facts of a game %s', (_, record, settings, expected) => {
  const allSettings = { LOTTERY_TIME_ZONE: 'America/New_York', SHOW_GAME_NUMBER: true, ...settings }
  for (const [name, value] of Object.entries(allSettings)) {
    jest.replaceProperty(constants as Record<string, unknown>, name, value)
  }
  const facts = listGameFacts(new Game({ ...game, ...record }))
  expect(facts.map(({ label, value }) => [label, value])).toEqual(expected)
})
