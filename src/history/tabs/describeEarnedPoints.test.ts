import { HistoryActivity } from '../../core/models/history/HistoryActivity'
import { describeEarnedPoints, findSuperBonusKey } from './describeEarnedPoints'

const now = Date.parse('2026-03-05T17:00:00Z')

beforeEach(() => jest.useFakeTimers({ now }))
afterEach(() => jest.useRealTimers())

const anActivity = (
  extra_data: object | null,
  base_extra_data: object | null = null,
  fields = {},
) =>
  HistoryActivity.JsonToActivities([
    {
      title: 'Scan',
      num_points: 10,
      type_id: 6,
      ...fields,
      extra_data,
      base_extra_data,
    } as object,
  ])[0]!

const numbers = { game_number: '412', book_number: '7', ticket_number: '18', validation_code: '6' }

test.each([
  ['a ticket’s entry code', { ...numbers, entry_code: '4821' }, {}, { ticketNumber: ' [4821]' }],
  ['a ticket’s number if it has no entry code', numbers, {}, { ticketNumber: ' [412-7-18-6]' }],
  [
    'no number for an interactive game',
    numbers,
    { action_type: 'interactive_game' },
    { ticketNumber: '' },
  ],
  ['a ticket’s game', { gameName: 'Zandor' }, {}, { gameName: ' Zandor' }],
  [
    'no separate game for a digital instant',
    { gameName: 'Zandor' },
    { action_type: 'einstant' },
    { gameName: undefined },
  ],
  ['an online transaction', { transactionId: 'ON-1' }, {}, { transactionId: ' ON-1' }],
  [
    'no transaction for a Super Bonus',
    { transactionId: 'ON-1' },
    { is_collect_them_all: 'true' },
    { transactionId: undefined },
  ],
  ['a bonus for a small game', { digital_reveal: 'true' }, {}, { isBonusTicket: true }],
  [
    'no bonus for an interactive ticket',
    { digital_reveal: 'true' },
    { ticket_set_type: 'INTERACTIVE' },
    { isBonusTicket: false },
  ],
  [
    'a bonus for preassigned points',
    { pre_assigned: 'true' },
    { ticket_set_type: 'INTERACTIVE' },
    { isBonusTicket: true },
  ],
  [
    'no number for a Super Bonus with an invalid theme',
    null,
    { is_collect_them_all: 'true', theme: 'no JSON' },
    { ticketNumber: '' },
  ],
])('the card for earned points shows %s', (_, details, base, expected) => {
  expect(describeEarnedPoints(anActivity(details, base))).toMatchObject(expected)
})

test.each([
  [
    'opens for points that were earned while it runs',
    '2026-03-01',
    '2026-03-09',
    '2026-03-02',
    {},
    'key',
  ],
  ['doesn’t open after its end', '2026-03-01', '2026-03-04', '2026-03-02', {}, undefined],
  [
    'doesn’t open for points that were earned before its start',
    '2026-03-01',
    '2026-03-09',
    '2026-02-20',
    {},
    undefined,
  ],
  [
    'opens for points from the Super Bonus itself, whenever they were earned',
    '2026-03-01',
    '2026-03-09',
    '2026-02-20',
    { is_collect_them_all: 'true' },
    'key',
  ],
  [
    'doesn’t open for points from the Super Bonus itself after its end',
    '2026-03-01',
    '2026-03-04',
    '2026-03-02',
    { is_collect_them_all: 'true' },
    undefined,
  ],
  ['doesn’t open without dates', undefined, undefined, '2026-03-02', {}, undefined],
])('the progress of a Super Bonus %s', (_, start, end, awarded, base, key) => {
  const dates = { superbonus_start_date: start, superbonus_end_date: end }
  const row = anActivity(
    {},
    { super_bonus_key: 'key', ...dates, ...base },
    { date_awarded: Date.parse(awarded) / 1000 },
  )
  expect(findSuperBonusKey(row)).toBe(key)
})
