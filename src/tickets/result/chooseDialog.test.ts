import type { SuperBonus } from '../../core/models/tickets/TicketSubmissionPrizeDTO'
import { constants } from '../../foundation/config/constants'
import { entries, points, ticketWith } from '../../testing/ticketPrizes'
import { chooseDialog, type Deed, type TicketOutcome } from './chooseDialog'

const token = { key: 'k', face: {}, gameConfig: {} }
const pending = points(10, { status: 'PENDING' })

const bonus = { externalId: '31', hasEntries: true, prizeAwarded: false } as SuperBonus
const counted = entries(undefined, { superBonuses: [bonus] })
const awarded = entries(5, { superBonuses: [{ ...bonus, prizeAwarded: true }] })

afterEach(() => jest.restoreAllMocks())

type Case = [
  what: string,
  deed: Deed,
  prizes: Parameters<typeof ticketWith>,
  dialog: ReturnType<typeof chooseDialog>,
  more?: Partial<TicketOutcome>,
]

const cases: Case[] = [
  ['nothing was earned', 'enteredTicket', [], undefined],
  ['points without an amount', 'enteredTicket', [points(0)], undefined],
  ['points', 'enteredTicket', [points(10)], 'result'],
  ['preassigned points', 'enteredTicket', [points(0, { preassigned: true })], 'result'],
  ['a winning ticket', 'enteredTicket', [points(0, { hasWinningTicket: true })], 'result'],
  ['a game', 'enteredTicket', [points(10, { token })], 'result'],
  ['points to come have a dialog of their own', 'enteredTicket', [pending], undefined],
  [
    'a game reveals points to come',
    'enteredTicket',
    [points(10, { status: 'PENDING', token })],
    'result',
  ],

  ['nothing follows', 'readResult', [points(10)], undefined],
  ['the game was left out', 'skippedGame', [points(10, { token })], 'summary'],
  ['the game is open', 'openedGame', [], undefined],
  ['the game is over', 'finishedGame', [], 'summaryOfPrevious', { previousPrizes: ticketWith() }],
  ['the game is over, but nothing was kept', 'finishedGame', [], undefined],
  ['all is read', 'left', [points(10)], undefined],
]

test.each(cases)('%s (%s)', (_, deed, prizes, dialog, more = {}) => {
  expect(chooseDialog({ prizes: ticketWith(...prizes), ...more }, deed)).toBe(dialog)
})

test('where points to come have no dialog of their own, the result tells of them', () => {
  jest.replaceProperty(constants, 'HIDE_PENDING_MODAL', true)
  expect(chooseDialog({ prizes: ticketWith(pending) }, 'enteredTicket')).toBe('result')
})

const progress = { showsProgress: true }
const loaded = { draw: { id: 31 } }

describe.each<[hasDialog: boolean, cases: Case[]]>([
  [
    true,
    [
      ['counted', 'readResult', [counted, points(10)], 'superBonus'],
      ['awarded', 'readResult', [awarded], 'superBonus'],
      ['awarded on another prize', 'readResult', [points(10), awarded], 'superBonus'],
      ['not to be told', 'readResult', [points(10, { superBonuses: [] }), awarded], undefined],
    ],
  ],
  [
    false,
    [
      ['counted, with a way to the progress', 'enteredTicket', [counted], 'result', progress],
      ['counted', 'readResult', [counted], undefined],
      ['awarded', 'readResult', [awarded], 'superBonusAward', loaded],
      ['awarded, its drawing is awaited', 'readResult', [awarded], 'result'],
      ['awarded after an older drawing', 'readResult', [awarded], 'result', { draw: { id: 7 } }],
    ],
  ],
])('a Super Bonus, SHOW_SUPER_BONUS_MODAL %s', (hasDialog, tickets) => {
  test.each(tickets)('%s (%s)', (_, deed, prizes, dialog, more = {}) => {
    jest.replaceProperty(constants, 'SHOW_SUPER_BONUS_MODAL', hasDialog)
    expect(chooseDialog({ prizes: ticketWith(...prizes), ...more }, deed)).toBe(dialog)
  })
})
