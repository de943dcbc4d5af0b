import { entries, points, ticketWith } from '../../../testing/ticketPrizes'

const token = { key: 'k', face: {}, gameConfig: {} }

test.each([
  ['is empty without prizes', [], '', ''],
  [
    'names an entry with its points',
    [entries(), points(50)],
    "You've earned 50 Points and have been entered into a Second Chance Draw!",
    "You've earned 50 Points and have been entered into a Second Chance Draw!",
  ],
  [
    'names a single entry',
    [entries()],
    'Scanning this ticket has successfully entered you into a Second Chance Draw',
    'Adding this ticket has successfully entered you into a Second Chance Draw',
  ],
  [
    'names neither the entries nor the points if there are several entries',
    [entries(), entries(), points(50)],
    'Ticket successfully scanned. Scan another, or go back if done.',
    'Ticket successfully entered. Enter another, or go back if done.',
  ],
  ['is empty for several points prizes', [points(10), points(20)], '', ''],
])('the message about the prizes %s', (_, prizes, scanned, typed) => {
  const list = ticketWith(...prizes)

  expect(list.getPrizeMessage(true)).toBe(scanned)
  expect(list.getPrizeMessage(false)).toBe(typed)
})

test.each([
  ['returns -1 without points', [], -1, -1],
  ['returns the first of two points prizes', [points(10), points(20)], 10, -1],
  ['counts a missing amount as 0', [points(undefined)], 0, -1],
  ['returns points that a game reveals only if asked for them', [points(30, { token })], -1, 30],
  ['leaves out points that belonged to the ticket', [points(40, { preassigned: true })], -1, -1],
])('getPoints %s', (_, prizes, shownPoints, revealedPoints) => {
  expect(ticketWith(...prizes).getPoints()).toBe(shownPoints)
  expect(ticketWith(...prizes).getPoints(true)).toBe(revealedPoints)
})

test('getEntries returns the entries that a game reveals only if asked for them', () => {
  const list = ticketWith(
    entries(1, { id: 1, extraData: null }),
    entries(1, { id: 2, extraData: '{"hasDigitalReveal":true}' }),
    entries(1, { id: 3, extraData: null, token }),
    entries(1, { id: 4, extraData: '{broken' }),
    entries(1, { id: 5, extraData: '{"hasDigitalReveal":false}' }),
    points(10),
  )

  expect(list.getEntries().map(({ id }) => id)).toEqual([1, 4, 5])
  expect(list.getEntries(true).map(({ id }) => id)).toEqual([2, 3])
})

test('one winning prize makes a winning ticket', () => {
  expect(ticketWith(entries()).hasWinningTicket()).toBe(false)
  expect(ticketWith(entries(), entries(1, { hasWinningTicket: true })).hasWinningTicket()).toBe(
    true,
  )
})
