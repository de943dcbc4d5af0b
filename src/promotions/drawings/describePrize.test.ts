import { describePrize } from './describePrize'

test.each([
  ['before the entry period', 'Rolling Jackpot', '2099-01-01', '2099-02-01'],
  ['during the entry period', 'Rolling Jackpot in Progress', '2020-01-01', '2099-02-01'],
  ['after the entry period', 'Final Rolling Jackpot Amount: $9,000', '2020-01-01', '2020-02-01'],
  ['without an entry period', 'Rolling Jackpot in Progress', undefined, undefined],
])('%s, a growing jackpot is shown as "%s"', (_, text, start, end) => {
  expect(describePrize({ summary: '$9,000' }, true, { start, end })).toBe(text)
  // A fixed prize never changes.
  expect(describePrize({ summary: '$9,000' }, false, { start, end })).toBe('$9,000')
})
