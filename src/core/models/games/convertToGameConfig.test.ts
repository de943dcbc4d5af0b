import { convertToGameConfig } from './convertToGameConfig'

test('only the names in the outermost record are converted to camel case', () => {
  const text = JSON.stringify({
    GameName: 'X',
    MAX_PRIZE: 5,
    'bet-amount': 1,
    level2Prize: 2,
    Inner: { Top_Prize: 3 },
  })

  expect(convertToGameConfig(text)).toEqual({
    gameName: 'X',
    maxPrize: 5,
    betAmount: 1,
    level2Prize: 2,
    inner: { Top_Prize: 3 },
  })
})

test('missing settings stay missing', () => {
  expect(convertToGameConfig('')).toBeUndefined()
})

test('broken JSON throws', () => {
  expect(() => convertToGameConfig('{broken')).toThrow(SyntaxError)
})
