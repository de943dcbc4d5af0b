import type { PollResult } from '../../core/models/loyalty/Poll'
import { getPaletteColor } from './getPaletteColor'
import { getVoteShares } from './getVoteShares'

const resultWith = (...responses: number[]): PollResult => ({
  results: responses.map((count, index) => ({
    id: index + 1,
    responses: count,
    display_order: -index,
    value: `old ${index + 1}`,
  })),
  total_responses: responses.reduce((sum, count) => sum + count, 0),
})
const options = [{ id: 1, value: 'Lakes', display_order: 1 }]

test.each([
  ['the player’s own vote is included', [2, 1], 2, ['50% old 2', '50% Lakes']],
  ['the first vote of a poll is 100%', [0, 0], 1, ['0% old 2', '100% Lakes']],
  // 92.5% and 7.5%, both rounded up.
  ['rounded shares can add up to more than 100%', [3, 36], 2, ['93% old 2', '8% Lakes']],
])('%s', (_name, responses, playersAnswerId, expected) => {
  const shares = getVoteShares(resultWith(...responses), options, playersAnswerId)
  expect(shares.map(({ percentage, label }) => `${percentage}% ${label}`)).toEqual(expected)
  expect(shares.filter(({ isPlayersAnswer }) => isPlayersAnswer).map(({ id }) => id)).toEqual([
    playersAnswerId,
  ])
})

test('the repeating colors skip the player’s own answer', () => {
  const colors = [0, 1, 2, 3, 4].map((index) => getPaletteColor(index, 3))
  expect(colors).toEqual(['#00a8e1', '#81bd41', '#ffd200', '#ffd200', '#ed1c2c'])
})
