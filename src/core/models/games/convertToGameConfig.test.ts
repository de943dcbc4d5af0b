import { convertToGameConfig } from './convertToGameConfig'

test('keys of the outermost record are put into camel case', () => {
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

test('no value gives none, a broken text fails', () => {
  expect(convertToGameConfig('')).toBeUndefined()
  expect(() => convertToGameConfig('{broken')).toThrow(SyntaxError)
})
