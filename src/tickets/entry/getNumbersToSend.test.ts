import { constants } from '../../foundation/config/constants'
import { getNumbersToSend } from './getNumbersToSend'

const code = 'abcdefghijkl'
const switched = 'bcdefgahijkl'

test.each([
  ['a fast-play ticket', 'scratchTicket', '123000', code, true, '123000', switched],
  ['a short code', 'scratchTicket', '123000', 'abcdefg', true, '123000', 'abcdefg'],
  ['a code of eight characters', 'scratchTicket', '007000', 'abcdefgh', true, '007000', 'bcdefgah'],
  ['another game', 'scratchTicket', '124000', code, true, '124000', code],
  ['a client without reordered codes', 'scratchTicket', '123000', code, false, '123000', code],
  ['a quick card', 'quickCard', '123000', code, true, '639299123000', switched],
])(
  'sends the right numbers for %s',
  (_, tabKey, ticketNumber, validationCode, isOn, number, sentCode) => {
    jest.replaceProperty(constants, 'SWITCH_FAST_PLAY_VALIDATION_CODE', isOn)
    const fastPlayGamesIds = tabKey === 'quickCard' ? [639] : [7, 123]
    expect(getNumbersToSend(tabKey, { ticketNumber, validationCode, fastPlayGamesIds })).toEqual({
      ticketNumber: number,
      validationCode: sentCode,
    })
  },
)
