import type { TicketSubmissionPrizeDTO } from './TicketSubmissionPrizeDTO'
import { TicketSubmissionPrizeDTOList } from './TicketSubmissionPrizeDTOList'

const prize = (fields: Partial<TicketSubmissionPrizeDTO>): TicketSubmissionPrizeDTO => ({
  id: 1,
  externalId: '11',
  prizeType: 'ENTRY',
  ...fields,
})
const points = (amount: number | undefined, fields: Partial<TicketSubmissionPrizeDTO> = {}) =>
  prize({ prizeType: 'LOYALTY_POINTS', amount, ...fields })
const listOf = (...prizes: TicketSubmissionPrizeDTO[]) =>
  TicketSubmissionPrizeDTOList.JsonToTicketSubmissionPrizeDTOList(prizes)

const token = { key: 'k', face: {}, gameConfig: {} }

test.each([
  ['nothing', [], '', ''],
  [
    'an entry with points',
    [prize({}), points(50)],
    "You've earned 50 Points and have been entered into a Second Chance Draw!",
    "You've earned 50 Points and have been entered into a Second Chance Draw!",
  ],
  [
    'one entry',
    [prize({})],
    'Scanning this ticket has successfully entered you into a Second Chance Draw',
    'Adding this ticket has successfully entered you into a Second Chance Draw',
  ],
  [
    'two entries with points',
    [prize({}), prize({}), points(50)],
    'Ticket successfully scanned. Scan another, or go back if done.',
    'Ticket successfully entered. Enter another, or go back if done.',
  ],
  ['two points prizes', [points(10), points(20)], '', ''],
])('the result of %s is told', (_, prizes, scanned, typed) => {
  const list = listOf(...prizes)

  expect(list.getPrizeMessage(true)).toBe(scanned)
  expect(list.getPrizeMessage(false)).toBe(typed)
})

test.each([
  ['none', [], -1, -1],
  ['the first of two', [points(10), points(20)], 10, -1],
  ['a prize without amount', [points(undefined)], 0, -1],
  ['points that a game reveals', [points(30, { token })], -1, 30],
  ['points that belonged to the ticket', [points(40, { preassigned: true })], -1, -1],
])('points: %s', (_, prizes, atOnce, revealed) => {
  expect(listOf(...prizes).getPoints()).toBe(atOnce)
  expect(listOf(...prizes).getPoints(true)).toBe(revealed)
})

test('entries are told apart by whether a game reveals them, whatever their extra data holds', () => {
  const list = listOf(
    prize({ id: 1, extraData: null }),
    prize({ id: 2, extraData: '{"hasDigitalReveal":true}' }),
    prize({ id: 3, extraData: null, token }),
    prize({ id: 4, extraData: '{broken' }),
    prize({ id: 5, extraData: '{"hasDigitalReveal":false}' }),
    points(10),
  )

  expect(list.getEntries().map(({ id }) => id)).toEqual([1, 4, 5])
  expect(list.getEntries(true).map(({ id }) => id)).toEqual([2, 3])
})

test('one winning prize makes a winning ticket', () => {
  expect(listOf(prize({})).hasWinningTicket()).toBe(false)
  expect(listOf(prize({}), prize({ hasWinningTicket: true })).hasWinningTicket()).toBe(true)
})
