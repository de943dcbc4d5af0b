import { formatPrize } from './formatPrize'

test.each([
  [60_000, '$60,000'],
  ['$1,000', '$1,000'],
  ['2500', '$2,500'],
  ['$2.50', '$2.50'],
  ['$1,000 a week', '$1,000 a week'],
  ['Free Ticket', 'Free Ticket'],
  ['1,00', '1,00'],
])('a prize of %p is shown as %p', (prize, expected) => {
  expect(formatPrize(prize)).toBe(expected)
})

test('a missing prize is shown as a dash', () => expect(formatPrize()).toBe('-'))
