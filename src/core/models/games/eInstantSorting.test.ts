import {
  gamesDefaultSorting,
  gamesFeaturedFirst,
  gamesHomePageSorting,
  gamesHotSorting,
  gamesPopularSorting,
  gamesProgressiveSorting,
} from './eInstantSorting'

const [hit, favourite, plain] = [
  { id: 1, gameOrder: 1, popular: true, hotApp: true, pjpName: 'A', pjpId: 9 },
  { id: 2, gameOrder: 3, popular: true, hotApp: false, pjpName: 'B', pjpId: 10 },
  { id: 3, gameOrder: 2, popular: false, remainingFreeGameCounter: 2 },
]
const games = [hit, favourite, plain]
const first = { id: 4, gameOrder: 0 }
const ids = (list: { id: number }[]) => list.map(({ id }) => id)

test.each([
  ['popular, the hot ones later', gamesPopularSorting(games, true), [2, 1, 3]],
  ['popular only', gamesPopularSorting(games), [2]],
  ['hot, without a game that says nothing of it', gamesHotSorting(games, true), [1, 2]],
  ['jackpots, the others too', gamesProgressiveSorting(games), [2, 1, 3]],
  ['jackpots, the others in order', gamesProgressiveSorting([...games, first], true), [2, 1, 4, 3]],
  ['free games first', gamesDefaultSorting(games), [3, 1, 2]],
  ['each game once', gamesDefaultSorting([...games, plain]), [3, 1, 2]],
])('order: %s', (_, sorted, expected) => {
  expect(ids(sorted)).toEqual(expected)
})

test('the home page orders its very own list', () => {
  const list = [...games]

  expect(gamesHomePageSorting(list)).toBe(list)
  expect(ids(list)).toEqual([1, 3, 2])
})

test('featured games come first, in a list of their own', () => {
  const list = [{ id: 1, featureApp: true }, { id: 2, featureApp: false }, { id: 3 }]
  list.push({ id: 4, featureApp: true })

  expect(ids(gamesFeaturedFirst(list))).toEqual([1, 4, 2, 3])
  expect(ids(list)).toEqual([1, 2, 3, 4])
})
