import type { SecondChanceEntry } from '../../core/models/promotions/SecondChanceEntry'
import { describeEntry, formatEntryDate } from './describeEntry'

const ticket = { gameName: 'Zandor', gameNumber: '412', bookNumber: '007', ticketNumber: '018' }

test.each<[string, Partial<SecondChanceEntry>, string]>([
  [
    'a ticket with a validation code',
    { ...ticket, validationCode: '664' },
    '\nZandor\n[412-007-018-664]',
  ],
  ['a ticket without a validation code', ticket, '\nZandor\n[412-007-018]'],
  ['a Super Bonus entry', { ...ticket, hasSuperBonus: true }, '\nSuper Bonus Entry\n'],
  [
    'an entry with a text',
    { ...ticket, extraData: 'Free monthly entry' },
    '\nFree monthly entry\n',
  ],
  ['a check-in', { isCheckInEntry: true, entryCode: 'FREE' }, '\n[Check-in: FREE]'],
  [
    'a ticket with an entry code',
    { gameName: 'Zandor', entryCode: '482197365012884637019552740613' },
    '\nZandor\n[48219-73650-12884-63701-95527]',
  ],
  ['an online ticket', { gameName: 'Kelvane', transactionId: 'ON-1' }, '\nKelvane\n[ON-1]'],
  ['a ticket without a number', { gameName: 'Kelvane' }, '\nKelvane\n[]'],
])('describes %s', (_, entry, text) => {
  expect(describeEntry(entry as SecondChanceEntry)).toBe(text)
})

test('an entry without a time has no date', () => {
  expect(formatEntryDate({ status: 'REWARDED' })).toBe('')
})
