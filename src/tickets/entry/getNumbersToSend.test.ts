import { constants } from '../../foundation/config/constants'
import { getNumbersToSend } from './getNumbersToSend'

const code = 'abcdefghijkl'
const reorderedCode = 'bcdefgahijkl'

test.each([
  ['a fast-play ticket is reordered', '123000', code, reorderedCode],
  ['a game with a short id is reordered', '007000', 'abcdefgh', 'bcdefgah'],
  ['a fast-play ticket stays as it is if it is short', '123000', 'abcdefg', 'abcdefg'],
  ['another game stays as it is', '124000', code, code],
])('the code of %s', (_name, ticketNumber, validationCode, sentCode) => {
  jest.replaceProperty(constants, 'SWITCH_FAST_PLAY_VALIDATION_CODE', true)
  const typedTicket = { ticketNumber, validationCode, fastPlayGamesIds: [7, 123] }
  const numbers = { ticketNumber, validationCode: sentCode }
  expect(getNumbersToSend('scratchTicket', typedTicket)).toEqual(numbers)
})

test('without SWITCH_FAST_PLAY_VALIDATION_CODE, codes stay as they are', () => {
  jest.replaceProperty(constants, 'SWITCH_FAST_PLAY_VALIDATION_CODE', false)
  const numbers = { ticketNumber: '123000', validationCode: code }
  const typedTicket = { ...numbers, fastPlayGamesIds: [7, 123] }
  expect(getNumbersToSend('scratchTicket', typedTicket)).toEqual(numbers)
})

test('the prefix of a quick card decides whether its code is reordered', () => {
  jest.replaceProperty(constants, 'SWITCH_FAST_PLAY_VALIDATION_CODE', true)
  const typedTicket = { ticketNumber: '123000', validationCode: code, fastPlayGamesIds: [639] }
  expect(getNumbersToSend('quickCard', typedTicket)).toEqual({
    ticketNumber: '639299123000',
    validationCode: reorderedCode,
  })
})
